/*
 * Shoots all arrows within Use and is done at once, while the explosions come later from each
 * arrow's destroyedCallback. The arrows carry no damage set here: Explode deals it in a radius
 * around the place where the arrow ended. All explosions read the damage field, so it has to stay
 * valid after the ability is done.
 */
namespace Emberway;

/// <summary>Explosive Arrow: a fan of arrows that explode where they end.</summary>
public sealed class BattleAbility_11 : BattleAbility
{
    DamageData damage = null!;
    float burningDamageBonus;

    static AbilityAdjustments Config => Game.Def.abilityAdjustments;

    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        var numberOfArrows = GetCount(1);
        burningDamageBonus = GetValue(2);
        var amount = GetDamageAmount(player.GetATK(), Attrib.Enchant_ExplosiveArrowScaling, numberOfArrows);
        damage = CreateDamage(amount, DamageElement.Physical, Config.explosiveArrowsExplosionRadius);
        // Runs per monster, so only burning ones take more: a bonus of 0.5 turns 100 into 150.
        damage.absoluteFinalModificationCallback = (monster, blow) =>
        {
            if (monster.HasStatusEffect(StatusEffectType.Burn))
                blow.amount *= 1 + burningDamageBonus;
        };
        player.ShootBowEffect();
        Audio.PlaySound(SoundFXType.BattleToolBowUse);
        var arrow = Game.Def.projectileDefs.GetDef(ProjectileType.MagicBowExplosiveArrows)?.WithoutImpact();
        // Spreads the arrows evenly around the middle: three get -0.5, 0 and 0.5 times the full
        // angle. A single arrow is handled apart because the division would be 0 by 0.
        for (var i = 0; i < numberOfArrows; i++)
            Shoot(arrow, numberOfArrows == 1 ? 0 : Config.explosiveArrowsAngle * ((float)i / (numberOfArrows - 1) - 0.5f));
        AbilityDone();
    }

    void Shoot(ProjectileDef? def, float angle)
    {
        var offset = new Vector2(Config.explosiveArrowsSpawnDist, 0).Rotate(angle + Rng.Range(0, Config.explosiveArrowsRandSpread) - 90);
        var place = player.Position + Config.explosiveArrowsSpawnOffset.AddX(Rng.Range(-0.5f, 0.5f) * Config.explosiveArrowsSpawnWidth) + offset;
        // Aims from the hero's centre through the spawn place, so the random shift in place also
        // changes the flight direction.
        var direction = player.CenterPos.DirectionTo(place);
        var arrow = ProjectileManager.CreateProjectile(
            ProjectileType.MagicBowExplosiveArrows,
            ProjectileLevel,
            new Vector3(place, 0),
            player,
            direction,
            onTheFlyDef: def
        );
        arrow?.destroyedCallback = () => Explode(arrow.ProjectileTransform.Position.Vec2() + Config.explosiveArrowsExplosionOffset);
    }

    void Explode(Vector2 place)
    {
        Game.CreateGenEffect(place, GenEffectType.ArrowExplosion);
        Game.DamageMonstersInRadius(place, damage);
        Audio.PlaySound(SoundFXType.BattleExplosion);
    }
}
