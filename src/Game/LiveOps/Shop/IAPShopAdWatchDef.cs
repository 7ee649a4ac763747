/*
 * Pairs a reward with a weight and sales for an ad offer.
 */
namespace Emberway;

public class IAPShopAdWatchDef
{
    public int id;
    public RewardDef rewardDef = new();
    public int weight;
    public SalesDef salesDef = new();
}
