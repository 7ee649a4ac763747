using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Combat;

/// <summary>Overlays on actors, and the texts above them.</summary>
public sealed class OverlayTests : EffectTest
{
    readonly List<string> heard = [];

    static List<SceneObject> Shown(string name) => [.. Scene.Roots.Where(item => item.Name == name && item.ActiveInTree)];

    [Fact]
    public void Overlays_end_with_their_clip_their_time_or_the_run()
    {
        EffectManager.PlayFgEffect(EffectType.heal, Vector3.Zero, null, completeCallback: () => heard.Add("clip"));
        EffectManager.PlayBgEffect(EffectType.guard_loop, Vector3.Zero, null, completeCallback: () => heard.Add("time"), lifetime: 0.2f);
        EffectManager.PlayEffect(EffectType.guard_loop, Vector3.Zero, null, completeCallback: () => heard.Add("run"), lifetime: -1);
        Steps(13);
        Assert.Equal(["time"], heard);
        Steps(60);
        Assert.Equal(["time", "clip"], heard);
        Assert.Single(Shown("guard_loop"));
        EffectManager.Initialize();
        Assert.Empty(Shown("guard_loop"));
        Assert.Equal(["time", "clip"], heard);
    }

    [Fact]
    public void Overlays_are_drawn_directly_in_front_of_or_behind_their_owner()
    {
        var hero = new SceneObject("Player").Add<Player>();
        EffectManager.PlayFgEffect(EffectType.heal, Vector3.Zero, hero.Transform, parent: hero);
        EffectManager.PlayBgEffect(EffectType.HealPlusBg, Vector3.Zero, hero.Transform, parent: hero);
        hero.Transform.Position = new Vector3(0, 4, 0);
        Steps(1);
        Assert.Equal([5 - 100, -3 - 100], hero.Object.GetAllInChildren<SpriteRenderer>().Select(shown => shown.SortingOrder));
    }

    [Fact]
    public void An_overlay_can_start_on_a_hidden_hero()
    {
        var hero = new SceneObject("Player");
        hero.SetActive(false);
        EffectManager.PlayFgEffect(EffectType.ap_gain, Vector3.Zero, hero.Transform, paletteVariation: 3);
        hero.SetActive(true);
        Assert.Equal(3, hero.GetInChildren<SpriteRenderer>()!.Look.Row);
    }

    [Fact]
    public void Every_overlay_has_a_template_that_shows_something()
    {
        foreach (
            var type in Enum.GetValues<EffectType>()
                .Where(type => type is not (EffectType.None or EffectType.Count) && !type.ToString().StartsWith("UNUSED", StringComparison.Ordinal))
        )
        {
            var template = EffectManager.GetEffectTemplate(type);
            Assert.True(template is not null, $"{type} has no template");
            Assert.True(type == EffectType.WalkPuff || Scene.Instantiate(template!, Vector3.Zero).Get<OrvAnimator>()!.clip is not null, $"{type} has no clip");
        }
        Assert.Empty(complaints);
    }

    [Fact]
    public void A_text_at_the_edge_of_the_screen_is_not_cut()
    {
        FXManager.FXInit(new SceneObject("Hud").Transform);
        const float Edge = CmpDmgNumber.HalfScreen;
        var left = FXManager.SpawnScrollLabel(new Vector3(-Edge + 0.1f, 0, 0), "Perfect timing!", UIInGameLabelType.Block)!;
        Assert.InRange(left.Transform.Position.X, -Edge + left.Label.PrintedSize.X / 300, 0);
        var offScreen = FXManager.SpawnScrollLabel(new Vector3(Edge + 1, 0, 0), "Missed", UIInGameLabelType.Missed)!;
        Assert.Equal(Edge + 1, offScreen.Transform.Position.X);
    }

    [Fact]
    public void Floating_labels_rise_and_fall_and_their_number_is_limited()
    {
        FXManager.FXInit(new SceneObject("Hud").Transform);
        var data = new FXLabelData
        {
            startForce = 1,
            forceSpeed = 2,
            apexWaitTime = 0.3f,
        };
        var label = FXManager.SpawnLabel(Vector3.Zero, "Missed")!;
        data.SetValuesOnLabel(label, FXManager.FXLabelType.Normal, UIInGameLabelType.Missed);
        var heights = new List<float>();
        while (label.LifeTime > 0)
        {
            FXManager.Tick(0.01f);
            heights.Add(label.Transform.Position.Y);
        }
        Assert.InRange(heights.Count, 129, 131);
        Assert.Equal(0.25f, heights.Max(), 2);
        Assert.Equal(heights[52], heights[78], 3);
        Assert.InRange(heights[^2], -0.05f, 0.03f);

        Assert.All(Enumerable.Range(0, 15), _ => Assert.NotNull(FXManager.SpawnLabel(Vector3.Zero, "")));
        Assert.Null(FXManager.SpawnLabel(Vector3.Zero, ""));
    }

    [Fact]
    public void Dust_under_the_feet_lasts_as_long_as_its_clip()
    {
        Assert.Equal(0, FXManager.SpawnFXRunSmoke(Vector3.Zero, leftSide: true, playSoundEffect: false));
        FXManager.FXInit(new SceneObject("Hud").Transform);
        var dust = Game.Def.playerEffectsDef.dust;
        Assert.Equal(dust.spawnDist, FXManager.SpawnFXRunSmoke(Vector3.Zero, leftSide: true, playSoundEffect: false));
        var puff = Assert.Single(Shown("WalkPuff"));
        FXManager.Tick(dust.playClip!.TotalTime - 0.01f);
        Assert.True(puff.ActiveInTree);
        FXManager.Tick(0.02f);
        Assert.False(puff.ActiveInTree);
    }

    [Theory]
    [InlineData(12, DamageFontType.Normal, "12")]
    [InlineData(12.5f, DamageFontType.Normal, "12.5")]
    [InlineData(12, DamageFontType.HealHP, "+12")]
    [InlineData(0, DamageFontType.HealAP, "0")]
    [InlineData(-3, DamageFontType.HealAP, "-3")]
    [InlineData(float.NaN, DamageFontType.Normal, null)]
    public void Large_damage_numbers_are_shortened(float amount, DamageFontType font, string? expected)
    {
        string? written = null;
        Game.DamageLabelCreated += (_, text, _) => written = text;
        Game.CreateDamageLabel(Vector3.Zero, amount, font);
        Assert.Equal(expected, written);
        var atlas = Resources.Load<SpriteSet>("Atlases/UI")!;
        Assert.All(written ?? "", letter => Assert.NotNull(atlas.Find(Game.Def.damageNumberData.GetDigitSprite(font, letter)!)));
    }
}
