namespace Emberway;

public partial class ReturnRewardItem
{
    public int itemDefId;
    public int minBaseAmount;
    public int maxBaseAmount;
    public float growth;
    public int weight;
}
