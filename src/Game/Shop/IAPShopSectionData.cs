namespace Emberway;

/// <summary>The content of one section of the shop.</summary>
public sealed class IAPShopSectionData
{
    public string titleToken = "";
    public IAPShopSectionType type;
    public string topMessageToken = "";

    /// <summary>The server replaces the stock when its time has run out.</summary>
    public bool canRefresh;

    public bool canExpire;

    /// <summary>-1 means that the stock never expires.</summary>
    public int expireUnixTime = -1;

    public List<IIAPShopItem> shopItems = [];
}
