namespace Emberway;

/// <summary>An object that is thrown straight ahead and takes effect where it lands.</summary>
public abstract class ThrownAbility : BattleAbility
{
    protected static AbilityAdjustments Config => Game.Def.abilityAdjustments;

    /// <summary>The damage of the explosion.</summary>
    protected float damageAmount;

    /// <summary>Only the explosion deals damage: other throwers' projectiles of this type may explode by themselves.</summary>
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
