namespace Emberway;

/// <summary>What a shelf of the shop shows.</summary>
public sealed class IAPShopSectionData
{
    public string titleToken = "";
    public IAPShopSectionType type;
    public string topMessageToken = "";

    /// <summary>The server fills it anew when its time is over.</summary>
    public bool canRefresh;

    public bool canExpire;

    /// <summary>-1 is never.</summary>
    public int expireUnixTime = -1;

    public List<IIAPShopItem> shopItems = [];
}
