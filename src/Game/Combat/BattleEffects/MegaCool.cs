/*
 * Places an obstacle and listens for its damage event, answering each one with three shards sent
 * along positive Y. The effect itself does nothing over time but watch the block, and ends when
 * the block does.
 */
namespace Emberway;

/// <summary>A block of ice that throws out shards whenever it is hit.</summary>
public sealed class MegaCool : BattleEffect
{
    /// <summary>
    /// Sideways offsets of the shards from the block, before the random scatter is added.
    /// </summary>
    static readonly float[] besides = [-0.5f, 0, 0.5f];

    readonly Living<Obstacle> _megaCool;

    public MegaCool(Player playerSource, int level, Vector2 position, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial)
    {
        var block = Game.CreateObstacle(ObstacleType.MegaCool, position);
        block.onTakeDamage += ObstacleDamaged;
        _megaCool = block;
    }

    void ObstacleDamaged(Obstacle obstacle)
    {
        var config = Game.Def.abilityAdjustments;
        foreach (var beside in besides)
        {
            var place = obstacle.Position.AddX(beside).RandomXYOffset(config.megaCool_projXOffset, config.megaCool_projYOffset);
            var shard = ProjectileManager.CreateProjectile(ProjectileType.MegaCoolShard, 1, new Vector3(place, 0), playerSource, Vector2.UnitY);
            // Replaces the amount alone, so the shard keeps its other damage settings. A shard
            // that couldn't be created is skipped.
            if (finalDamageData is not null)
                shard?.damageData.amount = finalDamageData.amount;
        }
    }

    /// <summary>
    /// The pattern fails both for a missing block and for one marked dead, so either ends the
    /// effect.
    /// </summary>
    public override void Tick(float dt) => dead = _megaCool.Value is not { dead: false };
}
