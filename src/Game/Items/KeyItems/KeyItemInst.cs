using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>An owned key item. Nobody has one twice, and nobody loses one.</summary>
public sealed partial class KeyItemInst
{
    public int keyItemId;

    /// <summary>1 while switched on, for those that can be.</summary>
    public int status;

    public bool isNew;

    [JsonIgnore] public bool inMerchantShop;
}
