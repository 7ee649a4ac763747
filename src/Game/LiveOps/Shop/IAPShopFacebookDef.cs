namespace Emberway;

public partial class IAPShopFacebookDef
{
    public RewardDef rewardDef = new();
    public string url = "";
}
