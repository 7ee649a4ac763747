/*
 * Throws all its daggers in the constructor and is finished at once. They start on an arc around
 * the hero and fly outwards from his centre, with one charged damage for all.
 */
namespace Emberway;

/// <summary>A fan of daggers.</summary>
public sealed class AttackChain_DaggerThrow : BattleEffect
{
    public AttackChain_DaggerThrow(Player playerSource, int level)
        : base(playerSource, level, false)
    {
        var data = Defs.attackChain_DaggerThrowData;
        var damage = AttackChain_SwordChargedShot.Charge(playerSource, data.atkMul);
        var single = data.projectileCount == 1;
        for (var i = 0; i < data.projectileCount; i++)
        {
            // With 3 daggers and an angle of 60 this gives -30, 0 and 30. A single one would
            // divide 0 by 0.
            var angle = single ? 0 : data.projectileAngle * (i / (data.projectileCount - 1) - 0.5f);
            var from = playerSource.Position + new Vector2(0, -data.projectileDist).Rotate(angle);
            ProjectileManager
                .CreateProjectile(data.projectile, 1, new Vector3(from, 0), playerSource, playerSource.CenterPos.DirectionTo(from))
                ?.damageData = damage;
        }
        dead = true;
    }
}
