namespace Emberway;

public partial class MysteryChestItemReward
{
    public int itemDefId;
    public int minBaseAmount;
    public int maxBaseAmount;
    public float growth;
    public int weight;
}
