/*
 * Starts a poison wave whose look, spread and growth come from the settings. Use fixes the
 * conversion chance and starts the wave; OnDamagedMonster then decides for each monster whether
 * its poison turns into venom.
 */
namespace Emberway;

/// <summary>Poison Flow: a cloud that spreads in front of the hero and turns poison into a stronger effect.</summary>
public sealed class BattleAbility_9 : WaveAbility
{
    float venomConversionChance;

    protected override WaveLook Look =>
        new(
            Config.poisonFlowVisual,
            Config.poisonFlowInitialParticles,
            Config.poisonFlowParticleTime,
            Config.poisonFlowParticleGenerationTime,
            Config.poisonFlowParticleLifeTime,
            Config.poisonFlowSpawnOffset,
            Config.poisonFlowSpawnWidth,
            Config.poisonFlowSinArgs,
            Config.poisonFlowColliderGrowthTime,
            Config.poisonFlowStartDmg,
            Config.poisonFlowEndDmg
        );

    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        // Three sources add up as fractions: 0.2, 0.05 and 0.05 make a 30 percent roll. It is set
        // before the start, so the first hit already uses this cast's chance.
        venomConversionChance = GetValue(3) + player.GetAttributeValue(Attrib.Enchant_VenomConvert) + player.GetAttributeValue(Attrib.Ability_VenomChance);
        Audio.PlaySound(SoundFXType.AbilityPoisonFlow);
        Start(DamageElement.Poison, Attrib.Enchant_PoisonFlowScaling, Config.poisonFlow_knockbackY);
    }

    protected override void OnDamagedMonster(Monster monster)
    {
        // A dead monster or one without poison is left alone, whatever the chance.
        if (!monster.IsAlive() || !monster.HasStatusEffect(StatusEffectType.Poison) || !Utils.Random.PassesRandomRoll(venomConversionChance * 100))
            return;
        // Venom takes the place of the poison, so the two do not run together.
        monster.RemoveStatusEffectType(StatusEffectType.Poison);
        monster.AddStatusEffect(new StatusEffect(StatusEffectType.Venom, player, StatusEffectLevel));
    }
}
