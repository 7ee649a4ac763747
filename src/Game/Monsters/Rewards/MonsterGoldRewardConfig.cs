namespace Emberway;

public class MonsterGoldRewardConfig
{
    public float levelMod = 0.1f;
    public float randomFactor = 0.1f;
}
