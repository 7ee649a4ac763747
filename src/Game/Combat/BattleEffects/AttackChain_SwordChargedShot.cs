namespace Emberway;

/// <summary>Two waves from the sword, the second one from the hero's position at that time.</summary>
public sealed class AttackChain_SwordChargedShot : BattleEffect
{
    const float Push = 0.1f;

    readonly AttackChain_SwordChargedShotData data = Defs.attackChain_SwordChargedShotData;
    readonly DamageData damage;
    float curTime;

    public AttackChain_SwordChargedShot(Player playerSource, int level)
        : base(playerSource, level, false)
    {
        damage = Charge(playerSource, data.atkMul);
        curTime = data.projectile2Delay;
        Shoot();
    }

    /// <summary>The damage of shots from the hero's attack chains.</summary>
    internal static DamageData Charge(Player hero, float factor) =>
        new()
        {
            amount = hero.GetAttributeValue(Attrib.Damage) * factor,
            knockbackY = Push,
            source = hero,
        };

    void Shoot() =>
        ProjectileManager
            .CreateProjectile(data.projectile, 1, new Vector3(playerSource.Position + data.projectileSpawnOffset, 0), playerSource, Vector2.UnitY)
            ?.damageData = damage;

    public override void Tick(float dt)
    {
        curTime -= dt;
        if (curTime > 0)
            return;
        Shoot();
        dead = true;
    }
}
