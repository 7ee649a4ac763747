namespace Emberway;

public partial class IAPShopTwitterDef : IIAPShopItem
{
    public RewardDef rewardDef = new();
    public string url = "";
}
