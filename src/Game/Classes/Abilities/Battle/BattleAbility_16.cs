/*
 * Throws a bomb and ends at once, leaving the damage to OnImpact. Use stores the damage amount and
 * frost bonus, which the impact reads later, so both must be set before Throw.
 */
namespace Emberway;

/// <summary>Ice Bomb: deals more damage to targets that are already chilled.</summary>
public sealed class BattleAbility_16 : ThrownAbility
{
    const float LeastRadius = 0.1f;

    float frostDamageBonus;

    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        damageAmount = GetDamageAmount(player.GetMATK(), Attrib.Enchant_IceBombScaling);
        frostDamageBonus = player.GetAttributeValue(Attrib.Enchant_IceBombBonusFrostDamage);
        Throw(ProjectileType.IceBomb);
        Audio.PlaySound(SoundFXType.AbilityAdventurerBombBarrage);
        AbilityDone();
    }

    protected override void OnImpact(Vector2 position)
    {
        // The radius is read at impact and kept at 0.1 or more, so a value of 0 still gives a
        // small blast.
        var radius = MathF.Max(LeastRadius, GetValue(1));
        var center = position.AddY(Config.iceBombExplosionYOffset);
        Game.CreateGenEffect(center, GenEffectType.IceBombExplosion);
        Audio.PlaySound(SoundFXType.AbilityIceBombExplode);
        for (var i = 0; i < Config.iceBombExplosionFXCount; i++)
        {
            var place = center + Rng.InsideUnitCircle * (radius * Config.iceBombExplosionFXRadiusMod);
            // Varied speeds keep the extra explosions from playing in step with each other.
            Game.CreateGenEffect(place, GenEffectType.IceBombExplosion, speedMultiplier: Rng.Range(1, 1.5f));
        }
        var burst = CreateBurst(DamageElement.Ice, radius);
        // Changes the blow per monster: with a bonus of 0.5, one with Frost takes 150 instead of
        // 100.
        burst.absoluteFinalModificationCallback = (monster, blow) =>
        {
            if (monster.HasStatusEffect(StatusEffectType.Frost))
                blow.amount *= 1 + frostDamageBonus;
        };
        Game.DamageMonstersInRadius(center, burst);
    }
}
