namespace Emberway;

public partial class MysteryChestGearReward
{
    public Rarity rarity;
    public int levelOffset;
    public int weight;
}
