/*
 * Fires from Tick by a countdown, at most one shot a tick, and ends one interval after the last
 * shot.
 */
namespace Emberway;

/// <summary>Homing shots, evenly spread over the effect's duration.</summary>
public sealed class AttackChain_StaffMultishot : BattleEffect
{
    const float LeadTime = 0.1f;

    readonly AttackChain_StaffMultishotData data = Defs.attackChain_StaffMultishotData;
    readonly float shotDelay;
    float nextShot;
    int left;

    public AttackChain_StaffMultishot(Player playerSource, int level)
        : base(playerSource, level, false)
    {
        left = data.projectileCount;
        // One interval more than there are shots: 4 shots in 0.9 seconds give 1.0 / 5 = 0.2, so
        // they come at 0.2 to 0.8 and the end at 1.0.
        nextShot = shotDelay = (data.duration + LeadTime) / (data.projectileCount + 1);
    }

    public override void Tick(float dt)
    {
        nextShot -= dt;
        if (nextShot > 0)
            return;
        // Adds to the remainder instead of resetting it, so a late tick does not delay the later
        // shots.
        nextShot += shotDelay;
        if (left-- == 0)
            dead = true;
        else
            ProjectileManager
                .CreateProjectile(data.projectile, 1, new Vector3(playerSource.Position + data.projectileSpawnOffset, 0), playerSource, Vector2.UnitY)
                ?.FindRandomTarget(null);
    }
}
