/*
 * Turns the ability's value and the quake settings into a number of ruptures for one quake.
 */
namespace Emberway;

/// <summary>Rupture: the ground opens on all three lanes.</summary>
public sealed class BattleAbility_29 : SpellAbility
{
    protected override PlayerAnimations Pose => PlayerAnimations.mage_ability_quake;

    protected override CastingType Casting => CastingType.Earth;

    protected override void Cast()
    {
        var quake = Game.Def.battleEffectDefs.quakeData;
        // Growth counts from the second level: with growth 0.5, level 5 adds 2. The cast below
        // drops any fraction.
        var ruptures = GetValue(0) + quake.numRupturesBase + quake.numRupturesGrowth * (BattleEffectLevel - 1);
        Game.SpawnQuake(player, BattleEffectLevel, (int)ruptures, false);
    }
}
