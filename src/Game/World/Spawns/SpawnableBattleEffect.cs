namespace Emberway;

public partial class SpawnableBattleEffect
{
    public BattleEffectType type;
    public bool playerLevel;
    public int level;
    public Vector2 positionOffset;
}
