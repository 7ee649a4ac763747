using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>An owned stack of one item; the player has at most one stack of each.</summary>
public sealed partial class ItemInst
{
    public int itemDefId;
    public int count;
    public bool isNew;

    [JsonIgnore] public int equippedCount;
    [JsonIgnore] public bool activeServerRequest;
    [JsonIgnore] public bool inMerchantShop;
}
