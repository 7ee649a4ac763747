/*
 * Schedules GetValue(0) meteors from Use, the first without delay and the others 0.1 apart. Each
 * one asks for its place only when it falls, so the shower keeps up with a moving hero.
 */
namespace Emberway;

/// <summary>Meteor: the meteors already fall during the casting pose.</summary>
public sealed class BattleAbility_31 : SpellAbility
{
    const float BetweenMeteors = 0.1f;

    protected override PlayerAnimations Pose => PlayerAnimations.mage_ability_meteor;

    protected override CastingType Casting => CastingType.Fire;

    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        for (var i = 0; i < (int)GetValue(0); i++)
            Game.DelayedInRun(Fall, i * BetweenMeteors);
    }

    void Fall() => Game.SpawnBattleEffect(BattleEffectType.Meteor, player, BattleEffectLevel, BattleEffect.GetSpawnPosRelativeToPlayer(player));
}
