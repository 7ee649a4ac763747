using System.Collections;
using System.Numerics;
using Emberway.Engine;
using static Emberway.Utils.TweenRoutines;

namespace Emberway.Tests.Foundation;

/// <summary>
/// The value of each kind of tween at every step, and when it ends. The duration is four steps; the first runs in the starting call.
/// </summary>
public sealed class TweenTests : FoundationTest
{
    const float Time = 4 / 60f;

    readonly Transform thing = new SceneObject("Thing").Transform;
    readonly SpriteRenderer sprite;
    readonly PaletteRenderer palette;
    readonly UIPanel panel;
    readonly UISprite widget;
    readonly List<string> seen = [];

    public TweenTests()
    {
        Game.state = GameState.Playing;
        thing.LocalPosition = new Vector3(5, 0, 3);
        sprite = thing.Object.Add<SpriteRenderer>();
        palette = thing.Object.Add<PaletteRenderer>();
        panel = new SceneObject("Panel").Add<UIPanel>();
        widget = new SceneObject("Widget", panel.Transform).Add<UISprite>();
    }

    void Finished() => seen.Add("end");

    /// <summary>The value after the starting call and after each step, until the tween is done; "end" marks the call of its end callback.</summary>
    string Play(IEnumerator tween, Func<float> value, int most = 30)
    {
        var routine = Routines.Start(tween);
        Note(value);
        for (var i = 0; routine.Running && i < most; i++)
        {
            Steps(1);
            Note(value);
        }
        return string.Join(' ', seen);
    }

    void Note(Func<float> value) => seen.Add(MathF.Round(value(), 2).ToString());

    void Show(float value) => seen.Add($"={MathF.Round(value, 2)}");

    public static TheoryData<string, string, string> Families =>
        new()
        {
            // The values for a duration of four steps, then for a duration of 0.
            { "move", "1 2 3 4 end 4 4", "end 0 0" },
            { "move between providers", "1 2 3 4 end 4 4", "end 0 0" },
            { "move along an arc", "0.5 2 4.5 8 end 8 8", "end 8 8" },
            { "move in the world", "6.25 7.5 8.75 10 end 10", "end 10" },
            { "scale", "1.25 1.5 1.75 2 2", "2" },
            { "scale from curve", "0.25 0.5 0.75 1 1 1", "1 1" },
            { "spin", "90 180 270 360 360 360", "360 360" },
            { "bulge", "1.5 2 1.5 1 1 1", "1 1" },
            { "fade by setter", "=0 =0.25 0 =0.5 0 =0.75 0 =1 =1 end 0", "=0 =1 end 0" },
            { "fade a panel", "0.25 0.5 0.75 1 end 1", "end 0" },
            { "fade a widget", "0.25 0.5 0.75 1 end 1", "end 1" },
            { "fade a sprite", "0.25 0.5 0.75 end 1", "end 0" },
            { "tint", "0.25 0.5 0.75 1 1", "0" },
            { "count whole numbers", "=0 =1 0 =2 0 =4 0 =5 =5 end 0", "=0 =5 end 0" },
            { "count numbers", "=0 =1.12 0 =2.25 0 =3.38 0 =4.5 =4.5 end 0", "=0 =4.5 end 0" },
            { "change a size", "18 19 19 20 end 20", "end 18" },
        };

    [Theory]
    [MemberData(nameof(Families))]
    public void Each_kind_of_tween_has_its_values_at_every_step(string family, string played, string withoutTime)
    {
        Assert.Equal(played, Play(family, Time));
        seen.Clear();
        Assert.Equal(withoutTime, Play(family, 0));
    }

    string Play(string family, float time) =>
        family switch
        {
            "move" => Play(Move(thing, Vector3.Zero, new Vector3(4, 0, 0), time, finishAction: Finished), () => thing.LocalPosition.X),
            "move between providers" => Play(Move(thing, () => new Vector3(0, 0, 3), () => new Vector3(4, 0, 3), time, finishAction: Finished), () =>
                thing.LocalPosition.X
            ),
            "move along an arc" => Play(MoveAlongBezier(thing, new Bezier2(Vector3.Zero, Vector3.Zero, new(8, 0, 0)), time, finishAction: Finished), () =>
                thing.LocalPosition.X
            ),
            "move in the world" => Play(MoveItWorld(Placed(5), () => new Vector3(10, 0, 0), time, onFinished: Finished), () => thing.Position.X),
            "scale" => Play(Scale(thing, Vector3.One, new Vector3(2), time), () => thing.LocalScale.X),
            "scale from curve" => Play(ScaleFromCurve(thing, time, null), () => thing.LocalScale.X),
            "spin" => Play(Spin(thing, 0, 360, time), () => thing.LocalRotation),
            "bulge" => Play(Bulge(thing, new Vector3(2), time), () => thing.LocalScale.X),
            "fade by setter" => Play(Fade(Show, 0, 1, time, finishedAction: Finished), () => 0),
            "fade a panel" => Play(Fade(panel, 0, 1, time, onFinished: Finished), () => panel.Alpha),
            "fade a widget" => Play(Fade(widget, 0, 1, time, onFinished: Finished), () => widget.Alpha),
            "fade a sprite" => Play(Fade(sprite, 0, 1, time, finishedAction: Finished), () => sprite.Color.A),
            "tint" => Play(Tint(sprite, Color.Black, Color.White, time), () => sprite.Color.R),
            "count whole numbers" => Play(IntCounter(value => Show(value), 0, 5, time, finishedAction: Finished), () => 0),
            "count numbers" => Play(FloatCounter(Show, 0, 4.5f, time, finishedAction: Finished), () => 0),
            "change a size" => Play(SizeChange(widget, new(18, 18), new(20, 20), time, finishAction: Finished), () => widget.Width),
            _ => throw new ArgumentException(family),
        };

    Transform Placed(float x)
    {
        thing.LocalPosition = new Vector3(x, 0, 0);
        return thing;
    }

    [Fact]
    public void A_delayed_tween_shows_its_first_value_when_it_should()
    {
        Assert.Equal("=0 0 0 =1 0 =2 =2 end 0", Play(IntCounter(value => Show(value), 0, 2, Time / 2, null, Time / 2, Finished), () => 0));
        seen.Clear();
        Assert.Equal("0 0 =0 =1 0 =2 =2 end 0", Play(FloatCounter(Show, 0, 2, Time / 2, null, Time / 2, Finished), () => 0));
        seen.Clear();
        Assert.Equal(
            "9 9 start 2 4 end 4 4",
            Play(
                Move(
                    thing,
                    new(9, 0, 0),
                    new(4, 0, 0),
                    Time / 2,
                    Curve.Through((0, 2), (0.5f, 1.4f), (1, 1)),
                    startDelay: Time / 2,
                    finishAction: Finished,
                    actuallyStarted: () => seen.Add("start")
                ),
                () => thing.LocalPosition.X
            )
        );
    }

    [Fact]
    public void A_move_tween_stops_on_its_condition_and_can_stop_while_paused()
    {
        Assert.Equal(
            "1 2",
            Play(
                Move(thing, Vector3.Zero, new(4, 0, 0), Time, hideWhenFinished: true, finishAction: Finished, stopMovePredicate: () =>
                    thing.LocalPosition.X > 1.5f
                ),
                () => thing.LocalPosition.X
            )
        );
        Assert.True(thing.Object.ActiveSelf);

        foreach (var (pausable, expected) in new[] { (false, 4f), (true, 1f) })
        {
            Game.state = GameState.Paused;
            var routine = Routines.Start(Move(thing, Vector3.Zero, new(4, 0, 0), Time, pauseOnGamePause: pausable, hideWhenFinished: pausable));
            Steps(10);
            Assert.Equal(expected, thing.LocalPosition.X, 0.01f);
            Game.state = GameState.Playing;
            Steps(10);
            Assert.Equal(4, thing.LocalPosition.X, 0.01f);
            Assert.False(routine.Running);
        }
        Assert.False(thing.Object.ActiveSelf);
    }

    [Fact]
    public void A_tween_whose_target_is_destroyed_ends_without_an_error()
    {
        var gone = new SceneObject("Gone").Transform;
        var moving = Routines.Start(Move(gone, Vector3.Zero, Vector3.One, Time, finishAction: Finished));
        var following = Routines.Start(MoveItWorld(gone, () => Vector3.One, Time, onFinished: () => seen.Add("followed")));
        gone.Object.DestroyNow();
        Steps(2);
        Assert.False(moving.Running || following.Running);
        Assert.Equal(["followed"], seen);
        Assert.Empty(complaints);
    }

    [Fact]
    public void A_shake_restores_the_positions_of_all_its_objects()
    {
        var other = new SceneObject("Other").Transform;
        other.LocalPosition = new Vector3(-2, 1, 7);
        var farthest = 0f;
        var routine = Routines.Start(Shake([thing, other], 3, 60, 1));
        while (routine.Running)
        {
            if (thing.LocalPosition.X != 5)
                farthest = MathF.Max(farthest, MathF.Abs(thing.LocalPosition.X));
            Assert.Equal(7, other.LocalPosition.Z);
            Steps(1);
        }
        Assert.Equal(2 / MathF.PI * 3, farthest, 0.02f);
        Assert.Equal((new Vector3(5, 0, 3), new Vector3(-2, 1, 7)), (thing.LocalPosition, other.LocalPosition));
    }

    [Fact]
    public void Flicker_tweens_follow_their_rhythm()
    {
        Assert.Equal("0.5 0 0.5 1 0.5 0 end 0", Play(FlickerAlpha(widget, 1, 0, Time / 2, 3, Finished), () => widget.Alpha));
        seen.Clear();
        Game.state = GameState.Paused;
        var holds = Curve.Linear(1, 0);
        var routine = Routines.Start(RetroAlphaFlicker(sprite, 1, 0, 0.2f, 0.5f, holds, Finished, Time));
        Steps(20);
        Assert.Equal(1, sprite.Color.A);
        Game.state = GameState.Playing;
        var shown = new List<float>();
        while (routine.Running)
        {
            Steps(1);
            shown.Add(sprite.Color.A);
        }
        var lengths = new List<int>();
        for (var i = 0; i < shown.Count; i++)
        {
            if (i == 0 || shown[i] != shown[i - 1])
                lengths.Add(0);
            lengths[^1]++;
        }
        Assert.True(lengths.Count > 5, string.Join(' ', lengths));
        Assert.True(lengths[0] > lengths[2] && lengths[1] > lengths[3], string.Join(' ', lengths));
        Assert.Equal((0, "end"), (shown[^1], seen[^1]));
    }

    [Fact]
    public void Pop_and_flash_tweens_restore_size_and_colour()
    {
        Pop(thing);
        Assert.InRange(thing.LocalScale.X, 1.05f, 1.1f);
        FlashRenderer(palette, Color.Clear, Color.White, 0.1f);
        Steps(8);
        Assert.Equal((Vector3.One, Color.White), (thing.LocalScale, sprite.Look.Added));
        thing.Object.SetActive(false);
        Assert.Null(Pop(thing));
    }
}
