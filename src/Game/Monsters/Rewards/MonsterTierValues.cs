namespace Emberway;

public class MonsterTierValues
{
    public MonsterTier tier;
    public float rollChance;
    public float baseXp;
    public int goldChance;
    public int baseGold;
    public float goldGrowth;
    public int goldDroplets;
    public float lootDropInc = 0.1f;
}
