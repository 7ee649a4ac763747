namespace Emberway;

public partial class MysteryChestRewardValue
{
    public int min;
    public int max;
    public float growth;
}
