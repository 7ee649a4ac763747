using Emberway.Engine;

namespace Emberway.Tests.Foundation;

public sealed class PaletteTests : FoundationTest
{
    readonly PaletteRenderer wearer;
    readonly SpriteRenderer renderer;
    int finished;

    public PaletteTests()
    {
        GameContent.Open();
        var item = new SceneObject("Renderer");
        renderer = item.Add<SpriteRenderer>();
        wearer = item.Add<PaletteRenderer>();
        wearer.SetPalette(Game.Def.paletteRefs.GetPlayerPalette(), 3);
    }

    public override void Dispose()
    {
        Launcher.Stop();
        base.Dispose();
    }

    /// <summary>A palette animation with four rows of a tenth of a second each.</summary>
    static AnimPaletteData Data(int count = 1, bool dontFade = false) =>
        new()
        {
            animPaletteSprite = Game.Def.animPaletteDefs.redAnim.animPaletteSprite,
            animPaletteRowCount = 4,
            animationSpeed = 0.1f,
            playCount = count,
            dontFade = dontFade,
        };

    /// <summary>Runs until no palette is animated any more, and returns the time that it took.</summary>
    float Run(float longest = 10)
    {
        var time = 0f;
        for (; !wearer.animDead && time < longest; time += 0.01f)
            Game.UpdatePaletteAnims(0.01f);
        return time;
    }

    [Fact]
    public void A_palette_and_its_row_are_applied_and_removed()
    {
        Assert.Equal(("Palettes/player_palette", 3), (renderer.Look.Palette!.Name, renderer.Look.Row));
        wearer.SetPalette(null, 1);
        Assert.Equal((null, 0, 3), (renderer.Look.Palette, renderer.Look.Row, wearer.variation));
    }

    [Fact]
    public void The_first_palette_added_under_a_name_is_used()
    {
        var palettes = Game.Def.paletteRefs;
        var (first, second) = (new Palette("dusk", renderer.Look.Palette!.Texture), new Palette("dusk", renderer.Look.Palette.Texture));
        Assert.Equal((true, true, false), (palettes.AddPalette(first), palettes.AddPalette(second), palettes.AddPalette(first)));
        Assert.Same(first, palettes.GetPalette("dusk"));
    }

    [Fact]
    public void A_palette_animation_shows_every_row_and_fades_out()
    {
        wearer.PlayPaletteAnim(Data(), () => finished++);
        var rows = new List<int>();
        for (var i = 0; i < 39; i++)
        {
            Game.UpdatePaletteAnims(0.01f);
            rows.Add(renderer.Look.CycleRow);
        }
        Assert.Equal([0, 1, 2, 3], rows.Distinct());
        Assert.Equal((1, 0), ((int)renderer.Look.CycleAmount, finished));
        for (var i = 0; i < 21; i++)
            Game.UpdatePaletteAnims(0.01f);
        Assert.InRange(renderer.Look.CycleAmount, 0.45f, 0.55f);
        Run();
        Assert.Equal((null, 3, 1), (renderer.Look.Cycle, renderer.Look.Row, finished));
    }

    [Fact]
    public void Palette_animations_end_after_their_count_or_time()
    {
        wearer.PlayPaletteAnim(Data(3));
        Assert.InRange(Run(), 1.55f, 1.65f);
        wearer.PlayPaletteAnim(Data(3, true));
        Assert.InRange(Run(), 1.15f, 1.25f);
        wearer.PlayPaletteAnim(Data(), 1f);
        Assert.InRange(Run(), 1.35f, 1.45f);
        wearer.PlayPaletteAnim(Data(), -1, () => finished++);
        Run(5);
        Assert.False(wearer.animDead);
        wearer.StopPaletteAnim();
        Assert.Equal((null, 0), (renderer.Look.Cycle, finished));
    }

    [Fact]
    public void A_palette_animation_started_when_the_last_one_ends_keeps_running()
    {
        wearer.PlayPaletteAnim(Data(1, true), () => wearer.PlayPaletteAnim(Data(-1)));
        Run(2);
        Assert.False(wearer.animDead);
        Assert.NotNull(renderer.Look.Cycle);
        Game.ClearPaletteAnims();
    }
}
