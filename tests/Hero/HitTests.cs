using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Hero;

/// <summary>A tap in the real game, and everything that the player gets for the hit.</summary>
public sealed class HitTests : Run.RunTest
{
    [Fact]
    public void A_tap_swings_on_the_next_step_and_its_hit_shakes_sounds_and_pushes()
    {
        Hero.StopWalking(0);
        Game.MiniCleanup();
        game.Seconds(2);
        var monster = FightTest.PutMonster(Hero, 0, 1.2f);
        var (stood, rest) = (monster.Position, CameraController.camTransform!.Position);
        var numbers = new List<string>();
        Game.DamageLabelCreated += (_, number, _) => numbers.Add(number);

        game.PressWorld(Hero.Position + new Vector2(1.5f, 1));
        Assert.Equal(Player.ANIM_ATTACK_2, Hero.CurrentAnimation);
        game.Until(() => monster.CurHP < monster.MaxHP, 0.2f);
        Assert.Equal([$"{monster.MaxHP - monster.CurHP}"], numbers);
        Assert.True(monster.paletteRenderer.Object.Get<SpriteRenderer>()!.Look.Added.R > 0);

        var (shaken, heard) = (false, new HashSet<string>());
        for (var i = 0; i < 10; i++)
        {
            game.Steps();
            shaken |= CameraController.camTransform.Position.X != rest.X;
            heard.UnionWith(
                Game.instance.Object.GetAllInChildren<SoundSource>(true)
                    .Where(source => source is { IsPlaying: true, Clip: not null })
                    .Select(source => source.Clip!.Name)
            );
        }
        Assert.True(shaken);
        Assert.True(monster.Position.Y > stood.Y + 0.1f);
        Assert.Contains(heard, sound => sound.Contains("hit"));
    }

    /// <summary>Only the hero's own victims bring the next piece of gear nearer.</summary>
    [Fact]
    public void A_monster_killed_by_the_level_up_light_counts_as_a_kill_of_the_hero()
    {
        Hero.StopWalking(0);
        Game.MiniCleanup();
        FightTest.PutMonster(Hero, 0, 3, health: 1);
        Hero.gearDropTicker = 0;
        EffectManager.PlayLevelUpEffect(Hero);
        game.Until(() => Hero.gearDropTicker > 0, 2);
    }
}
