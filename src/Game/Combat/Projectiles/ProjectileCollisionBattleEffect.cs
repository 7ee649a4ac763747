namespace Emberway;

public class ProjectileCollisionBattleEffect
{
    public BattleEffectType type;
}
