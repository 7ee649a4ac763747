using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Engine;

public sealed class ScriptedGameTests : IGame, IDisposable
{
    readonly List<string> seen = [];
    readonly ScriptedGame game;

    public ScriptedGameTests() => game = new ScriptedGame(this);

    public void Dispose() => EngineState.Reset();

    void IGame.Tick(float dt)
    {
        if (Input.Touches is [{ Phase: not TouchPhase.Stationary } touch])
            seen.Add($"{touch.Phase} {touch.Position.X:0} {touch.Position.Y:0}");
        if (Input.WasPressed(Key.Escape))
            seen.Add("back");
        if (Input.Typed.Count > 0)
            seen.Add(string.Concat(Input.Typed));
    }

    void IGame.LateTick(float dt) { }

    [Fact]
    public void Scripted_taps_drags_and_keys_reach_the_game_in_order()
    {
        game.Tap(new Vector2(-85, -150));
        game.Drag(Vector2.Zero, new Vector2(10, 0), 2);
        game.Tap(Key.Escape);
        game.Type("Ümit");
        Assert.Equal(["Began 0 0", "Ended 0 0", "Began 255 450", "Moved 270 450", "Moved 285 450", "Ended 285 450", "back", "Ümit"], seen);

        seen.Clear();
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Transform.Position = new Vector3(100, 0, 0);
        var barrel = new SceneObject("Barrel");
        barrel.Transform.Position = new Vector3(100, camera.HalfHeight / 2, 0);
        game.Tap(barrel);
        Assert.Equal(["Began 255 675", "Ended 255 675"], seen);
    }

    /// <summary>A fast display reports several positions before the next step.</summary>
    [Fact]
    public void A_press_and_a_release_keep_their_places_when_the_mouse_moves_on_before_the_step()
    {
        foreach (
            var (kind, x) in new[]
            {
                (InputKind.PointerPressed, 10),
                (InputKind.PointerMoved, 40),
                (InputKind.PointerReleased, 40),
                (InputKind.PointerMoved, 300),
            }
        )
            Input.Feed(new InputEvent(kind, new Vector2(x, 0)));
        game.Step(3);
        Assert.Equal(["Began 10 0", "Ended 40 0"], seen);
        Assert.Equal(300, Input.Pointer.X);
    }

    [Fact]
    public void All_clocks_advance_with_the_game_steps()
    {
        var (utc, real) = (Clock.UtcNow, Clock.RealTime);
        Assert.True(game.WaitUntil(() => Clock.Time >= 2));
        Assert.False(game.WaitUntil(() => false, 1));
        Assert.Equal((3, 3), (Math.Round((Clock.UtcNow - utc).TotalSeconds, 1), Math.Round(Clock.RealTime - real, 1)));
    }

    /// <summary>The display's frames never last exactly as long as a step, and their lengths vary.</summary>
    [Theory]
    [InlineData(60, 0.4, 1, 1)]
    [InlineData(59.9, 0.2, 1, 1)]
    [InlineData(30, 0.3, 2, 2)]
    [InlineData(144, 0, 0, 1)]
    [InlineData(5, 0, 4, 4)]
    public void Steps_per_frame_stay_even_at_uneven_frame_times(double rate, double noise, int least, int most)
    {
        var loop = new GameLoop(this);
        var random = new Random(1);
        var times = Enumerable.Range(0, 301).Select(i => (i + random.NextDouble() * noise) / rate).ToList();
        var steps = times.Skip(1).Zip(times, (now, before) => loop.Advance(now - before)).ToList();
        Assert.All(steps, count => Assert.InRange(count, least, most));
        Assert.Equal(Math.Min(300 * 60 / rate, 1200), steps.Sum(), 2.0);
    }

    [Fact]
    public void A_higher_time_scale_runs_more_steps_not_longer_ones()
    {
        var loop = new GameLoop(this);
        var (steps, time) = (Clock.Steps, Clock.Time);
        Clock.Scale = 6.5f;
        for (var i = 0; i < 60; i++)
            loop.Advance(Clock.StepLength);
        Assert.Equal((390, 6.5), (Clock.Steps - steps, Math.Round(Clock.Time - time, 3)));
    }
}
