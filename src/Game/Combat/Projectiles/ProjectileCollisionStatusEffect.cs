namespace Emberway;

public class ProjectileCollisionStatusEffect
{
    public float chanceBase;
    public float chanceGrowth;
    public StatusEffectType statusEffect;
}
