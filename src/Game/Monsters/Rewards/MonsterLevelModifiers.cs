namespace Emberway;

/// <summary>How a monster that many levels away from the hero fights and pays.</summary>
public class MonsterLevelModifiers
{
    public int levelDifference;
    public float enemyDamageMultiplier;
    public float playerDamageReductionMultiplier;
    public float lootDropMultiplier;
    public float slowdownMultiplier;
    public float slowdownTickMultiplier;
}
