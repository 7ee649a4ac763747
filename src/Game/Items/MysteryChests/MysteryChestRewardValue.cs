namespace Emberway;

public class MysteryChestRewardValue
{
    public int min;
    public int max;
    public float growth;
}
