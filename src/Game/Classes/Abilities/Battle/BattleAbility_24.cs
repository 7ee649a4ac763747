/*
 * Launches one fireball from the hero's position; its strength comes from the projectile level.
 */
namespace Emberway;

/// <summary>Fireball.</summary>
public sealed class BattleAbility_24 : SpellAbility
{
    protected override PlayerAnimations Pose => PlayerAnimations.mage_ability_fireball;

    protected override CastingType Casting => CastingType.Fire;

    protected override void Cast() => ProjectileManager.CreateFireballProjectile(ProjectileLevel, player.Transform.Position, player);
}
