/*
 * Creates a projectile of the constructor's type at the player's position, passing the player and
 * the unit Y vector.
 */
namespace Emberway;

/// <summary>Knives, stars and darts.</summary>
public sealed class ThrowingItem(ItemInst item, ProjectileType projectile) : BattleItem(item)
{
    protected override void Apply() => ProjectileManager.CreateProjectile(projectile, 1, _player.Transform.Position, _player, Vector2.UnitY);
}
