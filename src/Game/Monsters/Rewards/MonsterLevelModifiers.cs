namespace Emberway;

/// <summary>The factors for damage and rewards at a given difference between the monster's level and the hero's.</summary>
public class MonsterLevelModifiers
{
    public int levelDifference;
    public float enemyDamageMultiplier;
    public float playerDamageReductionMultiplier;
    public float lootDropMultiplier;
    public float slowdownMultiplier;
    public float slowdownTickMultiplier;
}
