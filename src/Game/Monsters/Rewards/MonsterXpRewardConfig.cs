namespace Emberway;

public class MonsterXpRewardConfig
{
    public float levelMod = 0.2f;
    public float levelPlusBonus = 0.05f;
    public float levelPlusBonusMax = 0.5f;
    public float levelMinusBonus = 0.1f;
    public float levelMinusBonusMax = 0.9f;
}
