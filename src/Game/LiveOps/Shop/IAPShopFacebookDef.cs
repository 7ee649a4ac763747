/*
 * Pairs a reward with a url as an item for the shop.
 */
namespace Emberway;

public class IAPShopFacebookDef : IIAPShopItem
{
    public RewardDef rewardDef = new();
    public string url = "";
}
