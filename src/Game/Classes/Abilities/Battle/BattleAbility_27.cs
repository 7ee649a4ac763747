/*
 * Launches one wave from the hero's position along positive Y, so its course does not depend on
 * where monsters stand.
 */
namespace Emberway;

/// <summary>Flame Wave: it runs up the road.</summary>
public sealed class BattleAbility_27 : SpellAbility
{
    protected override PlayerAnimations Pose => PlayerAnimations.mage_ability_flamewave;

    protected override CastingType Casting => CastingType.Fire;

    protected override void Cast() =>
        ProjectileManager.CreateProjectile(ProjectileType.FlameWave, ProjectileLevel, player.Transform.Position, player, Vector2.UnitY);
}
