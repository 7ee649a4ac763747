namespace Emberway;

public class MysteryChestGearReward
{
    public Rarity rarity;
    public int levelOffset;
    public int weight;
}
