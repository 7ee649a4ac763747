namespace Emberway;

public class MonsterShieldStats
{
    public int blockChance;
    public float hpBase;
    public float hpGrowth;
    public float defBase;
    public float defGrowth;
    public float mDefBase;
    public float mDefGrowth;
}
