namespace Emberway;

public class SpawnableBattleEffect
{
    public BattleEffectType type;

    /// <summary>Uses the hero's level. A level of 0 does the same.</summary>
    public bool playerLevel;

    public int level;
    public Vector2 positionOffset;

    public SpawnableBattleEffect CloneIt() => (SpawnableBattleEffect)MemberwiseClone();
}
