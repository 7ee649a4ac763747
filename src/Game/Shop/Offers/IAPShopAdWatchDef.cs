namespace Emberway;

/// <summary>A small reward for watching an advert, available a limited number of times per day.</summary>
public class IAPShopAdWatchDef : IIAPShopItem
{
    public int id;
    public RewardDef rewardDef = new();
    public int weight;
    public SalesDef salesDef = new();

    public string GetIAPShopName() => Game.TEXT("iap_adWatch_bonus_name");

    public string GetIAPShopSpriteName() => "General/icon_ad";

    public string GetIAPShopCostString() => "";

    public string GetIAPShopCurrencyIcon() => "";

    public CurrencyType GetIAPShopCurrencyType() => CurrencyType.None;

    public int GetIAPShopCost() => 0;

    public bool IsIAPShopItemSoldOut() => !OrvADS.IsRewardedAdReady(OrvADS.DEFAULT_PLACEMENT) || PlayerManager.AdWatchesLeft < 1;

    public string GetIAPShopCurrencyQuantity() => "+" + rewardDef.amount.ToCommaString();

    public SaleDef? GetSaleDef() => salesDef.ActiveSale;
}
