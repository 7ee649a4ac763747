/*
 * Throws a series of knives through KnifeAbility, which asks ThrowFrom for each place and passes
 * each knife to OnThrow. Use must set the damage and bleed chance before StartThrowing, because
 * OnThrow relies on them.
 */
namespace Emberway;

/// <summary>Blade Shot: piercing knives that may cause bleeding. The ability ends with the last knife, whatever the weapon's clip does.</summary>
public sealed class BattleAbility_10 : KnifeAbility
{
    DamageData damage = null!;
    float bleedChance;

    static AbilityAdjustments Config => Game.Def.abilityAdjustments;

    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        var numberOfBlades = (int)GetValue(1);
        damage = CreateDamage(GetDamageAmount(player.GetATK(), Attrib.Enchant_BladeShotScaling, GetCount(1)), DamageElement.Physical, 0);
        bleedChance = (GetValue(2) + player.GetAttributeValue(Attrib.Enchant_BleedChance)) * 100;
        Audio.PlaySound(SoundFXType.AbilityRogueBladeShot);
        StartThrowing(numberOfBlades, Config.bladeShowAngle, Config.bladeShotSpawnWidth, Config.bladeShotSpawnRate);
    }

    /// <summary>
    /// Shifts each knife sideways at random, by up to half the spawn width either way.
    /// </summary>
    protected override Vector2 ThrowFrom() => player.Position + Config.bladeShotSpawnOffset.AddX(Rng.Range(-0.5f, 0.5f) * Config.bladeShotSpawnWidth);

    protected override void OnThrow(Projectile knife)
    {
        knife.damageData = damage;
        // Bleeding is rolled per monster hit, so one piercing knife can cause it several times.
        // The chance is already multiplied by 100.
        knife.onMonsterCollision = (monster, _) =>
        {
            if (monster.IsAlive() && Utils.Random.PassesRandomRoll(bleedChance))
                monster.AddStatusEffect(new StatusEffect(StatusEffectType.Bleed, player, StatusEffectLevel));
        };
    }

    protected override void OnLastKnife() => AbilityDone();
}
