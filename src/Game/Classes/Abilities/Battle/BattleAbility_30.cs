namespace Emberway;

/// <summary>Event Horizon: a black hole whose damage depends only on the hero's magic, not on skills for black holes.</summary>
public sealed class BattleAbility_30 : SpellAbility
{
    protected override PlayerAnimations Pose => PlayerAnimations.mage_ability_blackhole;

    protected override CastingType Casting => CastingType.Dark;

    protected override void Cast() => Game.SpawnBlackHole(player, BattleEffectLevel, false, null);
}
