/*
 * Gives RollerAbility the settings of a log that keeps one size: Radius and Ahead come straight
 * from Config and nothing grows. Use computes the Earth damage from attack and starts the roll,
 * with a speed boost taken from the haste attribute.
 */
namespace Emberway;

/// <summary>Log Roller: a log as wide as the road.</summary>
public sealed class BattleAbility_19 : RollerAbility
{
    const float BetweenPuffs = 0.2f;
    const float PuffSpread = 0.3f;

    protected override GenEffectType RollingEffect => GenEffectType.LogRoller;

    protected override GenEffectType BurstEffect => GenEffectType.LogRollerExplode;

    protected override float Ahead => Config.logRollEffectYOffset;

    protected override float Radius => Config.logRollRadiusMax;

    protected override float StrikeHeight => Config.logRollRadiusYOffset;

    /// <summary>
    /// Names the ailment that goes with WeaknessBonus, here Root.
    /// </summary>
    protected override StatusEffectType Weakness => StatusEffectType.Root;

    protected override Attrib WeaknessBonus => Attrib.Enchant_LogRollerRootDamage;

    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        var amount = GetDamageAmount(player.GetATK(), Attrib.Enchant_LogRollerScaling, GetCount(1));
        Roll(amount, DamageElement.Earth, Config.logRollKnockback, player.GetAttributeValue(Attrib.Enchant_LogRollerHaste), Config.logRollAcceleration);
        Audio.PlaySound(SoundFXType.AbilityLogRoller);
    }

    protected override void RaiseDust(Vector2 place)
    {
        // Makes three puffs, at -0.2, 0 and 0.2 from the middle, to cover the log's width.
        for (var side = -1; side <= 1; side++)
            Game.CreateLargeDustParticles(1, place.AddX(side * BetweenPuffs), place.AddY(-2), PuffSpread);
    }
}
