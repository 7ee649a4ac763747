using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Minigames;

public sealed class ArcheryTests : StageTest
{
    const int Range = 0;

    /// <summary>The number of steps from the touch to the arrow's start.</summary>
    const float Reaction = 2;

    Archery play = null!;

    /// <summary>Shoots whenever a target will be above the hero when the arrow arrives, with an error in the timing.</summary>
    int Shoot(float error)
    {
        Rng.Seed(3);
        var speed = Game.Def.archeryDefs.GetDef(Range)!.arrowSpeed;
        for (var steps = 0; !play.info.gameOver && steps < 12_000; steps++)
        {
            var off = Rng.Range(-error, error);
            if (play.OpenTargets.Any(target => MathF.Abs(Overhead(target) + off) < 0.05f))
                game.TapWorld(Hero.Position + new Vector2(0, 1));
            else
                game.Steps();
        }
        Assert.True(play.info.gameOver);
        return (int)play.info.currentScore;

        float Overhead(Archery.Target target) =>
            target.BullseyePos.X - Hero.Position.X + target.Velocity * ((target.BullseyePos.Y - Hero.Position.Y - 0.6f) / speed + Reaction / 60);
    }

    void UntilOpen() => game.Until(() => play.info.initialized && !play.info.gameOver, 20);

    [Fact]
    public void Good_aim_in_archery_scores_more_than_random_shots_and_the_best_score_is_kept()
    {
        play = Enter<Archery>(Range);
        UntilOpen();
        var good = Shoot(0.05f);
        PlayAgain();
        UntilOpen();
        Assert.Equal(0, play.info.currentScore);
        var poor = Shoot(1);
        Assert.True(good > 2 * poor, $"{good} and {poor} points");
        PlayAgain();
        UntilOpen();
        Shoot(1);
        Leave();
        Assert.Equal(good, Record(Range).highestScore);
    }

    [Fact]
    public void Keys_shoot_arrows_wherever_the_mouse_points()
    {
        play = Enter<Archery>(Range);
        UntilOpen();
        game.TapInterface(new Vector2(0, 140));
        var arrows = play.ArrowsLeft;
        foreach (var key in (Key[])[Key.D, Key.Space])
        {
            game.Tap(key);
            Assert.Equal(--arrows, play.ArrowsLeft);
        }
    }

    [Fact]
    public void Targets_that_show_a_monster_come_after_the_player_has_defeated_it()
    {
        (GenEffectType Target, string Monster)[] monsters =
        [
            (GenEffectType.target_bat, "dusk_bat"),
            (GenEffectType.target_slimeGold, "golden_slime"),
            (GenEffectType.target_patch, "patchtooth"),
            (GenEffectType.target_queen, "goblin_queen"),
        ];
        var expected = Game.Def.archeryDefs.targetData.Select(target => target.targetType).Except(monsters.Select(entry => entry.Target)).ToHashSet();
        Assert.Equal(expected, Targets());
        foreach (var (target, monster) in monsters)
        {
            foreach (var def in Game.Def.MonsterDefs.monsterDefs.Where(def => def.paletteSprite?.Name == $"Palettes/{monster}"))
                PlayerManager.HandleMonsterDeath(def, isElite: false);
            expected.Add(target);
            Assert.Equal(expected, Targets());
        }

        static HashSet<GenEffectType> Targets() =>
            [.. Game.Def.archeryDefs.targetData.Where(Archery.PassTargetAddCondition).Select(target => target.targetType)];
    }
}
