namespace Emberway;

public partial class IAPShopTwitterDef
{
    public RewardDef rewardDef = new();
    public string url = "";
}
