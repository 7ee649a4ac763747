using Emberway.Engine;
using Emberway.Tests.Views;

namespace Emberway.Tests.Classes;

public sealed class PodiumTests : WidgetTest
{
    [Fact]
    public void Showing_a_class_on_the_podium_does_not_change_the_player()
    {
        var own = PlayerManager.displayData.Copy();
        var podium = CmpHeroPodium.Spawn(board);
        podium.Init(CharacterClass.Mage, true, 1);
        Assert.Equal("podium_mage_0", Seen(podium, "AnimatedCharFrameParent/AnimatedCharFrame"));
        Assert.Equal(Colors.DARK_DISABLED_COLOR, Part<UISprite>(podium, "AnimatedCharFrameParent/AnimatedCharFrame").Color);
        Assert.Equal((null, null), (Seen(podium, "ClassLevelBar"), Seen(podium, "ClassCurLevelBG")));
        Assert.Equal(
            (own.classDefId, own.armorDefId, own.level),
            (PlayerManager.displayData.classDefId, PlayerManager.displayData.armorDefId, PlayerManager.displayData.level)
        );

        podium.Init(CharacterClass.Adventurer, false, 1);
        Assert.Equal(Color.White, Part<UITexture>(podium, "HeroIcon").Color);
        podium.Init((CharacterClass)9, false, 1);
        Assert.Equal("podium_rogue_0", Seen(podium, "AnimatedCharFrameParent/AnimatedCharFrame"));
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void The_podium_shows_level_and_experience_of_a_class()
    {
        var podium = CmpHeroPodium.Spawn(board);
        podium.Init(CharacterClass.Adventurer, true, 0);
        Wearer.level = 7;
        Wearer.currentXp = DefManager.GetLevelDef(7)!.xp / 2f;
        podium.ShowLevelStats(false, Wearer);
        var fill = Part<UISprite>(podium, "ClassLevelBar/ClassLevelBarFill");
        Assert.Equal((0.5f, "exp_bar_fill_class"), (fill.FillAmount, fill.Sprite));
        Assert.Equal(
            ("7", $"{(int)(DefManager.GetLevelDef(7)!.xp / 2f)}"),
            (Seen(podium, "ClassCurLevelBG/ClassCurLevel_LBL"), Seen(podium, "ClassLevelBar/ClassLevelBar_LBL"))
        );
        Wearer.level = DefManager.MaxLevel;
        podium.ShowLevelStats(true, Wearer);
        Assert.Equal(
            (1, "exp_bar", "", null),
            (fill.FillAmount, fill.Sprite, Seen(podium, "ClassLevelBar/ClassLevelBar_LBL"), Seen(podium, "ClassLevelBar/ClassLevelNext"))
        );
    }

    [Fact]
    public void The_class_switch_animation_plays_and_ends()
    {
        var podium = CmpHeroPodium.Spawn(board);
        podium.Init(CharacterClass.Adventurer, false, 0);
        podium.PlayClassSwitchEffect(CharacterClass.Mage);
        game.Steps(4);
        var body = podium.curDisplayPlayer!.Body_OrvAnimator;
        Assert.Equal("class_change", body.CurrentAnimationKey);
        Assert.Equal("podium_mage_0", Seen(podium, "AnimatedCharFrameParent/AnimatedCharFrame"));
        Assert.NotNull(Seen(podium, "AnimatedCharFrameParent/AnimatedCharFrameFlash"));
        Assert.StartsWith("class_change_mage_", Seen(podium, "AnimatedSwitchContainer/AnimatedSwitchEffect"));
        game.Until(() => body.CurrentAnimationKey == "FrontIdle", 4);
        Assert.Null(Seen(podium, "AnimatedSwitchContainer/AnimatedSwitchEffect"));
        Assert.Null(Seen(podium, "AnimatedCharFrameParent/AnimatedCharFrameFlash"));

        podium.Tick(0);
        var (hero, portrait) = (podium.heroBounds, Part<UITexture>(podium, "HeroIcon").GetWorldBounds());
        Assert.Equal((portrait.Min.Y, portrait.Center.Y), (hero.Min.Y, hero.Max.Y), (a, b) =>
            MathF.Abs(a.Item1 - b.Item1) + MathF.Abs(a.Item2 - b.Item2) < 0.001f
        );
    }
}
