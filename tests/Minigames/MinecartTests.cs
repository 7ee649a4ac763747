using Emberway.Engine;

namespace Emberway.Tests.Minigames;

public sealed class MinecartTests : StageTest
{
    const int Mine = 2;
    const float Hold = 0.2f;
    const float AirTime = 0.7f;

    MinecartMadness play = null!;

    bool IsOver => play.minecart.state == MinecartMadness.Minecart.CartState.Dead;

    /// <summary>Jumps so that the cart is at its highest point above each obstacle on the track.</summary>
    void Ride(Func<bool> until, float seconds)
    {
        var held = 0f;
        for (var left = seconds; !until() && left > 0; left -= Clock.StepLength)
        {
            var ahead = Game.GetCurrentObjectsThatPass(thing => !thing.dead && thing.curHeath > 0 && thing.Position.Y > Hero.Position.Y)
                .Select(thing => thing.Position.Y - Hero.Position.Y)
                .DefaultIfEmpty(99)
                .Min();
            if (held > 0 && (held += Clock.StepLength) > Hold)
            {
                game.Release();
                held = 0;
            }
            else if (held == 0 && !play.minecart.airborne && ahead < play.minecart.curSpeed * (Hold + AirTime / 2))
            {
                game.PressWorld(Hero.Position);
                held = 0.001f;
            }
            else
            {
                game.Steps();
            }
        }
    }

    void UntilRolling() => game.Until(() => play.info.initialized && !IsOver, 30);

    [Fact]
    public void A_minecart_ride_lasts_for_laps_with_jumps_in_time_and_ends_soon_without()
    {
        play = Enter<MinecartMadness>(Mine);
        UntilRolling();
        Ride(() => Hero.Body_T.LocalPosition.Y > 0.3f, 30);
        Assert.Equal(Hero.Body_T.LocalPosition.Y, Hero.Weapon_T.LocalPosition.Y);
        var splinters = false;
        Game.player.OnCollisionBreakable += pillars => splinters |= pillars.curDef!.type == BreakableType.WoodPillars;
        Ride(() => play.totalTrackLoops >= 2 || IsOver, 120);
        Assert.True(splinters);
        Assert.Equal(2, play.totalTrackLoops);
        // The side tracks don't protect the cart from obstacles.
        play.TakeLargeDamage();
        game.Until(() => play.minecart.currentLane != LanePosition.CenterLane);
        game.Until(() => IsOver, 20);
        var score = (int)play.info.currentScore;

        PlayAgain();
        UntilRolling();
        Assert.True(play.totalTrackLoops < 1 && play.info.currentScore < 1);
        game.Until(() => IsOver, 60);
        Assert.InRange(play.info.currentScore, 1, score / 2f);
        PlayAgain();
        UntilRolling();
        game.Until(() => IsOver, 60);
        Leave();
        Assert.Equal(score, Record(Mine).highestScore);
    }

    [Theory]
    [InlineData(Key.D)]
    [InlineData(Key.Space)]
    public void A_held_key_makes_the_cart_jump_as_high_as_a_held_touch(Key key)
    {
        play = Enter<MinecartMadness>(Mine);
        UntilRolling();
        float Height()
        {
            var height = 0f;
            game.Until(() => play.minecart.airborne, 1);
            for (; play.minecart.airborne; game.Steps())
                height = float.Max(height, Hero.jumpHeight);
            return height;
        }

        game.PressWorld(Hero.Position);
        game.Seconds(Hold);
        game.Release();
        var byTouch = Height();
        Input.Feed(new InputEvent(InputKind.KeyPressed, Key: key));
        game.Steps();
        game.Move(new(40, 0));
        game.Seconds(Hold);
        Input.Feed(new InputEvent(InputKind.KeyReleased, Key: key));
        Assert.Equal(byTouch, Height(), 0.05f);
    }
}
