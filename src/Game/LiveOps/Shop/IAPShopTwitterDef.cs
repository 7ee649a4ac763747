/*
 * Pairs a reward with a url as an item for the shop.
 */
namespace Emberway;

public class IAPShopTwitterDef : IIAPShopItem
{
    public RewardDef rewardDef = new();
    public string url = "";
}
