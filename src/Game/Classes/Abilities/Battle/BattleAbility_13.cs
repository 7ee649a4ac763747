/*
 * Builds one blow and hands it to the Excalibur battle effect; AbilityDone follows at once,
 * without waiting for the effect.
 */
namespace Emberway;

/// <summary>Ragnarok: a sword as long as the visible road.</summary>
public sealed class BattleAbility_13 : BattleAbility
{
    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        var config = Game.Def.abilityAdjustments;
        var damage = CreateDamage(GetDamageAmount(player.GetATK(), Attrib.Enchant_RagnarokScaling), DamageElement.Physical, GetValue(1));
        // The sideways shift is random, at most half the spawn width either way.
        var place = player.CenterPos + config.ragnarokSpawnOffset.AddX(Rng.Range(-0.5f, 0.5f) * config.ragnarokSpawnWidth);
        Game.SpawnBattleEffect(BattleEffectType.Excalibur, player, BattleEffectLevel, new Vector3(place, 0), overrideDamage: damage);
        AbilityDone();
    }
}
