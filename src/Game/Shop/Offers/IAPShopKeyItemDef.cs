using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>A larger wallet or inventory.</summary>
public class IAPShopKeyItemDef : IIAPShopItem
{
    public int id;
    public int keyItemId;
    public CurrencyType currencyType = CurrencyType.Gem;
    public int cost;
    public string iconImage = "";
    public string NameToken = "";
    public string DescToken = "";

    /// <summary>The additional capacity compared with the previous size.</summary>
    public int AddedValue;

    public string bannerToken = "";
    public bool enabled;
    public SalesDef salesDef = new();

    /// <summary>Set when the definitions are loaded.</summary>
    [JsonIgnore]
    public IAPShopKeyItemType iapType;

    public string GetIAPShopName() => Game.TEXT(NameToken);

    public string GetIAPShopDesc() => Game.TEXT(DescToken).Replace("{VALUE}", GetIAPShopCurrencyQuantity());

    public SpriteSet? GetIAPShopUIAtlas() => Game.Def.miscAtlas;

    public string GetIAPShopSpriteName() => iconImage;

    public CurrencyType GetIAPShopCurrencyType() => currencyType;

    public int GetIAPShopCost() => salesDef.Reduce(cost);

    public string GetIAPShopCurrencyQuantity() => "+" + AddedValue.ToCommaString();

    public SaleDef? GetSaleDef() => salesDef.ActiveSale;
}
