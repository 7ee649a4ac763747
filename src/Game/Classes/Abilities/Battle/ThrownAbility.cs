namespace Emberway;

/// <summary>Something that is thrown straight ahead, and does its work where it ends.</summary>
public abstract class ThrownAbility : BattleAbility
{
    protected static AbilityAdjustments Config => Game.Def.abilityAdjustments;

    /// <summary>What the burst deals.</summary>
    protected float damageAmount;

    /// <summary>Only the burst hurts: what others throw of that kind may go off by itself.</summary>
    protected Projectile? Throw(ProjectileType type)
    {
        player.PlayAnimation(nameof(PlayerAnimations.blade_shot));
        var thrown = ProjectileManager.CreateProjectile(
            type,
            ProjectileLevel,
            player.Transform.Position,
            player,
            Vector2.UnitY,
            onTheFlyDef: Game.Def.projectileDefs.GetDef(type)?.WithoutImpact()
        );
        thrown?.destroyedCallback = () => OnImpact(thrown.ProjectileTransform.Position.Vec2());
        return thrown;
    }

    protected abstract void OnImpact(Vector2 position);

    protected DamageData CreateBurst(DamageElement element, float radius)
    {
        var burst = CreateDamage(damageAmount, element, radius);
        burst.attackType = AttackType.Other;
        return burst;
    }
}
