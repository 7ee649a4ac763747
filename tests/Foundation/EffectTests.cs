/*
 * Checks visual helpers by stepping time and reading the resulting look, position, alpha or size.
 * The constructor opens the game content for each test, and Dispose stops the launcher before the
 * base class cleans up. Effects, shadows and cached lists live in static stores of the engine, so
 * what one call leaves there is seen by the next.
 */
using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Foundation;

/// <summary>Flashes, shadows and rows of widgets.</summary>
public sealed class EffectTests : FoundationTest
{
    readonly List<string> seen = [];

    public EffectTests()
    {
        GameContent.Open();
    }

    public override void Dispose()
    {
        Launcher.Stop();
        base.Dispose();
    }

    [Fact]
    public void A_new_highlight_replaces_the_running_one()
    {
        var renderer = new SceneObject().Add<SpriteRenderer>();
        var widget = new SceneObject("Widget", new SceneObject("Panel").Add<UIPanel>().Transform).Add<UISprite>();
        var sprite = new OrvSprite();
        sprite.Init(renderer);
        sprite.Init(widget);
        sprite.Highlight(Color.Red, 2, 0.5f, null, () => seen.Add("first"));
        Steps(10);
        sprite.Highlight(Color.Blue, 2, 0.5f, null, () => seen.Add("second"), 0.5f);
        sprite.Apply();
        // Red is still shown, since blue starts 0.5 s later. The amount fits a straight rise to 2
        // over 30 steps of 1/60 s with 11 of them counted: 2 * 11 / 30 = 11 / 15.
        Assert.Equal((Color.Red, 11 / 15f), (renderer.Look.Highlight, MathF.Round(renderer.Look.HighlightAmount, 5)), new Near());
        Steps(59);
        sprite.Apply();
        Assert.Equal((Color.Blue, 2), (renderer.Look.Highlight, renderer.Look.HighlightAmount), new Near());
        Assert.Equal((Color.Blue, 2), (widget.Look.Highlight, widget.Look.HighlightAmount), new Near());
        Assert.Empty(seen);
        // Half a second of delay and half a second of rise make 60 steps, so this one ends the
        // highlight and clears the look. The callback of the replaced highlight is not called.
        Steps(1);
        sprite.Apply();
        Assert.Equal((Color.White, 0), (renderer.Look.Highlight, renderer.Look.HighlightAmount), new Near());
        Assert.Equal(["second"], seen);
    }

    sealed class Near : IEqualityComparer<(Color Color, float Amount)>
    {
        public bool Equals((Color Color, float Amount) a, (Color Color, float Amount) b) => a.Color == b.Color && MathF.Abs(a.Amount - b.Amount) < 1e-3f;

        /// <summary>
        /// Nearly equal amounts cannot be hashed alike by value, so all pairs share one hash.
        /// </summary>
        public int GetHashCode((Color Color, float Amount) pair) => 0;
    }

    [Fact]
    public void A_trail_emitter_keeps_its_delay_rate_and_end()
    {
        var runner = new SceneObject("Runner").Add<TrailEmitter>();
        runner.Transform.LocalPosition = new Vector3(4, 0, 0);
        runner.Init(
            new()
            {
                particleTypes = [GenEffectType.Sparkle],
                emitDelay = 1,
                emitRate = 0.25f,
                emitPosition = new(0, 2),
                emitWidth = 0.5f,
            }
        );
        // The counts are totals. The first effect comes after the delay and one interval, 1 + 0.25
        // = 1.25 s, the next at 1.5 s.
        Assert.Equal([0, 1, 2], new[] { 1.2f, 0.05f, 0.25f }.Select(TickFor));
        var places = Game.currentGenEffects.ConvertAll(effect => effect.Transform.Position);
        Assert.All(places, place => Assert.InRange(place.X, 3.5f, 4.5f));
        Assert.All(places, place => Assert.Equal(2, place.Y));

        runner.EmitEnabled(false);
        Assert.Equal(2, TickFor(1));
        runner.Dispense(true);
        runner.EmitEnabled(enabled: true, reset: true);
        // The two calls above yield a third effect before an interval is over. The fourth comes at
        // 0.2 + 0.05 = 0.25 s, so the delay of 1 s is not waited for again.
        Assert.Equal([3, 4], new[] { 0.2f, 0.05f }.Select(TickFor));
        runner.Init(new() { particleTypes = [GenEffectType.Sparkle] });
        Assert.Equal(4, TickFor(1));
        Game.ClearGenEffects();

        int TickFor(float seconds)
        {
            // Rounded, because a product such as 1.2f * 100 need not be whole.
            for (var i = 0; i < MathF.Round(seconds * 100); i++)
                runner.Tick(0.01f);
            return Game.currentGenEffects.Count;
        }
    }

    [Fact]
    public void Actor_shadows_are_reused_by_type()
    {
        var actor = new SceneObject("Actor").Transform;
        actor.Position = new Vector3(5, 5, 0);
        var shadow = ActorShadows.GetShadow(ActorShadowType.ShadowMedium, new Vector3(0, -1, 0), actor);
        Assert.Equal((new Vector3(5, 4, 0), true), (shadow.Transform.Position, shadow.Get<SpriteRenderer>()!.Sprite is not null));
        ActorShadows.ReturnShadow(shadow, ActorShadowType.ShadowMedium);
        // A returned shadow waits for a request of its own type.
        Assert.NotSame(shadow, ActorShadows.GetShadow(ActorShadowType.ShadowSmall, Vector3.Zero));
        Assert.Same(shadow, ActorShadows.GetShadow(ActorShadowType.ShadowMedium, Vector3.Zero));
    }

    [Fact]
    public void Only_active_widgets_of_a_row_fade()
    {
        var panel = new SceneObject("Panel").Add<UIPanel>().Transform;
        var pips = Enumerable.Range(0, 4).Select(_ => new SceneObject("Pip", panel).Add<UISprite>()).ToArray();
        pips.SetActive(false);
        Assert.Null(pips.FadeActive(0, 1, 0.1f));
        pips.SetActive(2, true);
        Assert.NotNull(pips.FadeActive(0, 0.5f, 0.1f));
        Steps(10);
        // SetActive with a number switches on that many pips from the front; the two inactive ones
        // keep their alpha of 1.
        Assert.Equal([0.5f, 0.5f, 1, 1], pips.Select(pip => pip.Alpha));
        pips.SetActive(10, true);
        Assert.All(pips, pip => Assert.True(pip.IsActive()));
        MiscUtils.SetDepthRecursive(panel, 5, true);
        Assert.Equal(5, pips[3].Depth);
    }

    [Fact]
    public void A_widget_that_pops_ends_in_its_own_size()
    {
        var widget = new SceneObject("Clock", new SceneObject("Panel").Add<UIPanel>().Transform).Add<UISprite>();
        Utils.TweenRoutines.Pop(widget, new(18, 18), new(24, 24));
        var largest = 0;
        for (var i = 0; i < 60; i++)
        {
            largest = Math.Max(largest, widget.Width);
            Steps(1);
        }
        // The width is read once per step, so the peak of 24 may fall between two readings.
        Assert.InRange(largest, 23, 24);
        Assert.Equal(18, widget.Height);
    }

    [Fact]
    public void The_cache_readout_counts_lists_in_use()
    {
        TilemapCache.Init();
        Assert.EndsWith(" (0/192)", ScreenLabelOverlay.TilemapCacheSize);
        var list = TilemapCache.GetIndexList();
        list.AddRange([1, 2, 3]);
        TilemapCache.UpdateMemoryUsageUI();
        // Three ints of 4 bytes make 12B, and one of 192 lists is out.
        Assert.Equal("12B (1/192)", ScreenLabelOverlay.TilemapCacheSize);
        // Passing by ref lets the cache clear the caller's variable, so the list cannot be used
        // through it after its return.
        TilemapCache.RestoreIndexList(ref list!);
        Assert.Null(list);
    }
}
