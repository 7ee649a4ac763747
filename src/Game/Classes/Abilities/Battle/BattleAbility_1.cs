/*
 * Supplies the settings, damage type and burn roll for a wave of fire, while WaveAbility does the
 * spreading. Use shows the urn and then calls Start, and OnDamagedMonster adds the burn to
 * monsters that the wave has hurt.
 */
namespace Emberway;

/// <summary>Hellfire: the hero opens an urn, and waves of fire spread from it.</summary>
public sealed class BattleAbility_1 : WaveAbility
{
    protected override WaveLook Look =>
        new(
            Config.hellfireVisual,
            Config.hellfireInitialParticles,
            Config.hellfireParticleTime,
            Config.hellfireParticleGenerationTime,
            Config.hellfireParticleLifeTime,
            Config.hellFireSpawnOffset,
            Config.hellFireSpawnWidth,
            Config.hellFireSinArgs,
            Config.hellfireColliderGrowthTime,
            Config.hellFireStartDmg,
            Config.hellFireEndDmg
        );

    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        Game.CreateGenEffect(player.Position, GenEffectType.AncientUrn, followTransform: player.Transform);
        Audio.PlaySound(SoundFXType.AbilityHellfireUrn);
        Start(DamageElement.Fire, Attrib.Enchant_HellfireScaling, Config.hellFire_knockbackY);
    }

    /// <summary>
    /// Two attributes add up to one chance: 0.1 and 0.05 become a roll against 15. A sum of 0 skips
    /// the roll, and a monster killed by the blow gets no burn.
    /// </summary>
    protected override void OnDamagedMonster(Monster monster)
    {
        var chance = (player.GetAttributeValue(Attrib.Enchant_BurnChance) + player.GetAttributeValue(Attrib.Ability_BurnChance)) * 100;
        if (chance > 0 && monster.IsAlive() && Utils.Random.PassesRandomRoll(chance))
            monster.AddStatusEffect(new StatusEffect(StatusEffectType.Burn, player, StatusEffectLevel));
    }
}
