namespace Emberway;

public class MysteryChestItemReward
{
    public int itemDefId;
    public int minBaseAmount;
    public int maxBaseAmount;
    public float growth;
    public int weight;
}
