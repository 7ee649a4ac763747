namespace Emberway;

public class SpawnableBattleEffect
{
    public BattleEffectType type;

    /// <summary>At the hero's level, as a level of 0 is too.</summary>
    public bool playerLevel;

    public int level;
    public Vector2 positionOffset;

    public SpawnableBattleEffect CloneIt() => (SpawnableBattleEffect)MemberwiseClone();
}
