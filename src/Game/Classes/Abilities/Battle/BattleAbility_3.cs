/*
 * Spawns a single lightning bolt whose damage is worked out here and replaces the effect's own,
 * then ends the ability in the same call.
 */
namespace Emberway;

/// <summary>Lightning Rod: one bolt in front of the hero.</summary>
public sealed class BattleAbility_3 : BattleAbility
{
    const float HandsPerEnchantment = 0.5f;

    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        var config = Game.Def.abilityAdjustments;
        var damage = CreateDamage(
            GetDamageAmount(player.GetMATK(), Attrib.Enchant_LightningRodScaling),
            DamageElement.Lightning,
            GetValue(1),
            config.lightningRod_knockbackY
        );
        // The random part spans the full width around the offset: a width of 2 moves the bolt by
        // up to 1 to either side.
        var place = player.CenterPos + config.lightningRodSpawnOffset + new Vector2(Rng.Range(-0.5f, 0.5f) * config.lightningRodSpawnWidth, 0);
        Game.SpawnBattleEffect(BattleEffectType.LightningBolt, player, BattleEffectLevel, new Vector3(place, 0), overrideDamage: damage);
        if (player.GetAttributeValue(Attrib.Enchant_LightningHands) * HandsPerEnchantment is > 0 and var hands)
            player.AddStatusEffect(new StatusEffect(StatusEffectType.LightningHands, this, (int)hands));
        AbilityDone();
    }
}
