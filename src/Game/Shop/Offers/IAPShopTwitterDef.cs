namespace Emberway;

public class IAPShopTwitterDef : IIAPShopItem
{
    public RewardDef rewardDef = new();

    /// <summary>Without an address the offer isn't shown.</summary>
    public string url = "";

    public string GetIAPShopName() => Game.TEXT("iap_twitter_bonus_name");

    public string GetIAPShopSpriteName() => "IAP/iap_twitter";

    public string GetIAPShopCostString() => "";

    public string GetIAPShopCurrencyIcon() => (rewardDef.rewardType == RewardType.Gold ? CurrencyType.Gold : CurrencyType.Gem).GetIconName();

    public CurrencyType GetIAPShopCurrencyType() => CurrencyType.None;

    public int GetIAPShopCost() => 0;

    public bool IsIAPShopItemSoldOut() => PlayerManager.HasFollowed(SocialMediaPlatform.Twitter);

    public string GetIAPShopCurrencyQuantity() => "+" + rewardDef.amount.ToCommaString();
}
