/*
 * Orders the monsters on screen by their distance from the hero, takes the first GetValue(0), and
 * schedules one link to each, 0.1 apart.
 */
namespace Emberway;

/// <summary>Chain Lightning: jumps from the hero to the nearest monster, and on from monster to monster.</summary>
public sealed class BattleAbility_28 : SpellAbility
{
    const float BetweenLinks = 0.1f;
    const float Reach = 10;

    protected override PlayerAnimations Pose => PlayerAnimations.mage_ability_chainlightning;

    protected override CastingType Casting => CastingType.Lightning;

    protected override void Cast()
    {
        var chained = ActorFactory.GetOnScreenMonstersClosestToPlayer(player.Transform.Position, float.MaxValue).Take((int)GetValue(0)).ToList();
        // With nobody to hit, one bolt without a target goes 10 straight up from the hero, so the
        // cast still shows.
        if (chained.Count == 0)
            Game.SpawnChainLightning(player, BattleEffectLevel, player.Position, player.Position.AddY(Reach), null, false);
        var from = player.Position;
        for (var i = 0; i < chained.Count; i++)
        {
            var (start, target) = (from, new Living<Monster>(chained[i].Key));
            Game.DelayedInRun(() => Strike(start, target), i * BetweenLinks);
            // The next link starts where this monster stands at the cast, even if the monster is
            // gone by then.
            from = chained[i].Key.originTransform.Position.Vec2();
        }
    }

    void Strike(Vector2 from, Living<Monster> target)
    {
        if (target.Value is { } monster)
            Game.SpawnChainLightning(player, BattleEffectLevel, from, monster.originTransform.Position.Vec2(), monster, false);
    }
}
