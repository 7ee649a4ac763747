namespace Emberway;

public class ReturnRewardItem
{
    public int itemDefId;
    public int minBaseAmount;
    public int maxBaseAmount;
    public float growth;
    public int weight;
}
