namespace Emberway;

public partial class IAPShopFacebookDef : IIAPShopItem
{
    public RewardDef rewardDef = new();
    public string url = "";
}
