namespace Emberway;

public partial class ProjectileCollisionStatusEffect
{
    public float chanceBase;
    public float chanceGrowth;
    public StatusEffectType statusEffect;
}
