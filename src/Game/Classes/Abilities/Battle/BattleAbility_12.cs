namespace Emberway;

/// <summary>Black Hole: rises in front of the hero and damages everything near it.</summary>
public sealed class BattleAbility_12 : BattleAbility
{
    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        var config = Game.Def.abilityAdjustments;
        var numberOfHits = config.BlackHoleDuration / config.BlackHoleDamageRate;
        var amount = GetDamageAmount(player.GetMATK(), Attrib.Enchant_BlackHoleScaling, numberOfHits);
        var damage = CreateDamage(amount, DamageElement.Darkness, config.BlackHoleDamageRadius, config.BlackHoleDamageKnockback);
        Game.SpawnBlackHole(player, BattleEffectLevel, false, damage);
        AbilityDone();
    }
}
