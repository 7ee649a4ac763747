/*
 * Throws a bomb and ends at once; OnImpact then deals Earth damage in a radius. TakeRoot is
 * attached to the burst, so it handles each monster's blow, raising the amount and rolling for
 * Root. Use stores the bonus and the chance before the throw for it to read.
 */
namespace Emberway;

/// <summary>Bloom Bomb: roots all targets, and deals more damage to drained ones.</summary>
public sealed class BattleAbility_21 : ThrownAbility
{
    const float LeastRadius = 0.1f;

    float drainDamageBonus;
    float rootChance;

    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        damageAmount = GetDamageAmount(player.GetATK(), Attrib.Enchant_BloomBombScaling);
        drainDamageBonus = player.GetAttributeValue(Attrib.Enchant_BloomBombDrainDamage);
        rootChance = player.GetAttributeValue(Attrib.Enchant_BloomBombRootChance) * 100;
        Throw(ProjectileType.BloomingBomb);
        Audio.PlaySound(SoundFXType.AbilityAdventurerBombBarrage);
        AbilityDone();
    }

    protected override void OnImpact(Vector2 position)
    {
        var center = position.AddY(Config.bloomBombExplosionYOffset);
        Game.CreateGenEffect(center, GenEffectType.BloomBombExplosion);
        Audio.PlaySound(SoundFXType.MinigameChestBombExplode);
        // The lower limit keeps the burst's radius above zero when the value is 0.
        var burst = CreateBurst(DamageElement.Earth, MathF.Max(LeastRadius, GetValue(1)));
        burst.absoluteFinalModificationCallback = TakeRoot;
        Game.DamageMonstersInRadius(center, burst);
    }

    /// <summary>
    /// Rooting depends on a roll for each monster: an attribute of 0.3 rolls against 30, and 0
    /// skips the roll. A drain bonus of 0.5 makes 100 damage 150.
    /// </summary>
    void TakeRoot(Monster monster, DamageData blow)
    {
        if (monster.HasStatusEffect(StatusEffectType.Drain))
            blow.amount *= 1 + drainDamageBonus;
        if (rootChance > 0 && Utils.Random.PassesRandomRoll(rootChance))
            monster.AddStatusEffect(new StatusEffect(StatusEffectType.Root, player, StatusEffectLevel));
    }
}
