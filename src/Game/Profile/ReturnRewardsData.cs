namespace Emberway;

public class ReturnRewardsData
{
    public int minHours;
    public int maxHours;
    public int minBaseGold;
    public int maxBaseGold;
    public float goldGrowth;
    public ReturnRewardItem[] items = [];
}
