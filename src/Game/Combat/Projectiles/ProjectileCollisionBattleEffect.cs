namespace Emberway;

public partial class ProjectileCollisionBattleEffect
{
    public BattleEffectType type;
}
