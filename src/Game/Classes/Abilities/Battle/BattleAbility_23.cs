/*
 * Strikes up to GetValue(1) monsters on screen, picked at random, with beams started 0.1 apart.
 */
namespace Emberway;

/// <summary>Lunar Beam: beams of moonlight on some random monsters.</summary>
public sealed class BattleAbility_23 : SpellAbility
{
    const float BetweenBeams = 0.1f;

    protected override PlayerAnimations Pose => PlayerAnimations.mage_ability_lunar;

    protected override CastingType Casting => CastingType.Light;

    protected override void Cast()
    {
        // The copy lets the shuffle leave the shared list of monsters in its own order.
        var monsters = ActorFactory.currentOnScreenMonsters.ToList();
        monsters.Shuffle();
        var delay = 0f;
        foreach (var chosen in monsters.Take((int)GetValue(1)))
        {
            // A monster can be gone before its turn comes; Strike then finds no value and skips
            // the beam.
            var target = new Living<Monster>(chosen);
            Game.DelayedInRun(() => Strike(target), delay);
            delay += BetweenBeams;
        }
    }

    void Strike(Living<Monster> target)
    {
        if (target.Value is { } monster)
            Game.SpawnLunarBeam(player, BattleEffectLevel, monster.BodyPos, monster, false);
    }
}
