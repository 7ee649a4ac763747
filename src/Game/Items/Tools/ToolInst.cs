using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>An owned battle tool with the one modification it carries.</summary>
public sealed partial class ToolInst
{
    public int toolDefId;
    public int level;
    public int equippedModDefId;
    public bool isNew;

    [JsonIgnore] public Action? onEquip;
    [JsonIgnore] public bool inMerchantShop;
}
