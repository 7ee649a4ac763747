using System.Numerics;
using Emberway.Engine;
using Emberway.Tests.Run;

namespace Emberway.Tests.Story;

/// <summary>The overlay that teaches one thing at a time.</summary>
public sealed class TipTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    static PopupTipStage Stage(params string[] texts) => new() { titleToken = "ui_tut_swing_title", descTokens = texts };

    static PopupTip Tip => (PopupTip)UI.activePopup!;

    static SceneObject Part(string name) => Tip.Object.Find(name)!;

    static Vector4 Window => Tip.Object.GetAllInChildren<UIPanel>().First(panel => panel.ClipInverse).Clip;

    [Fact]
    public void The_tip_window_moves_from_target_to_target_and_a_tap_presses_the_real_button()
    {
        var pressed = 0;
        var place = Bounds.FromSize(new Vector3(0.2f, 0.4f, 0), new Vector3(0.2f, 0.1f, 0));
        var button = new SceneObject("Real", UI.activeScreen!.Transform).Add<OrvButton>();
        button.Subscribe(() => pressed++);
        var second = Stage("ui_tut_guard_desc");
        second.useFinger = true;
        var tip = new PopupTipContent { stages = [Stage("ui_tut_swing_desc", "ui_tut_guard_desc"), second] };
        tip.SetStageContent(0, place);
        tip.SetStageContent(1, place with { Center = Vector3.Zero }, Vector2.Zero, button);
        tip.SetStageContent(7, place);
        UI.ShowTipPopup(tip);

        game.Until(() => UI.activePopup is PopupTip && Part("IconContainer/NextButtonContainer").Transform.LocalScale.X == 1);
        Assert.Equal(new Vector4(30, 60, 30, 15), Window);
        game.Tap("PopupTip/NextButton");
        game.Seconds(0.4f);
        game.Until(() => Part("IconContainer/NextButtonContainer").Transform.LocalScale.X == 1);
        game.Tap("PopupTip/NextButton");
        game.Until(() => Part("TapButton").ActiveInTree);
        game.Seconds(1);
        Assert.Equal(new Vector4(0, 0, 30, 15), Window);
        game.Tap("PopupTip/TapButton");
        Assert.Equal(1, pressed);
        game.Until(() => !UI.IsShowingPopup(), 3);
        Assert.Equal(GameState.Idle, Game.state);
    }

    [Fact]
    public void A_tap_on_the_tip_target_counts_even_before_the_hand_points_at_it()
    {
        var pressed = 0;
        var stage = Stage("ui_tut_swing_desc");
        stage.useFinger = true;
        var button = new SceneObject("Real", UI.activeScreen!.Transform).Add<OrvButton>();
        button.Subscribe(() => pressed++);
        var tip = new PopupTipContent { stages = [stage] };
        tip.SetStageContent(0, Bounds.FromSize(Vector3.Zero, new Vector3(0.2f, 0.1f, 0)), Vector2.Zero, button);
        UI.ShowTipPopup(tip);
        game.Until(() => UI.activePopup is PopupTip);
        game.Seconds(0.7f);
        game.Tap("PopupTip/CutoutGlow");
        Assert.Equal(0, pressed);
        game.Until(() => !UI.IsShowingPopup(), 3);
        Assert.Equal(1, pressed);
    }

    [Fact]
    public void A_lesson_about_one_side_of_the_road_hears_taps_that_go_on_from_the_fight()
    {
        var place = new Vector2(40, -45);
        var stage = Stage("ui_tut_swing_desc");
        stage.useFinger = true;
        var tip = new PopupTipContent { stages = [stage] };
        tip.SetStageContent(0, Bounds.FromSize(new Vector3(0.3f, 0, 0), new Vector3(0.5f, 1.6f, 0)));
        UI.ShowTipPopup(tip);
        game.Until(() => UI.activePopup is PopupTip);
        game.TapOn(place, 3, () => Part("TapButton").ActiveInTree);
        game.TapOn(place, 3, 1);
        game.Until(() => !UI.IsShowingPopup(), 2);
    }

    [Theory]
    [InlineData(TipPosition.Top, 0.95f)]
    [InlineData(TipPosition.Bot, -0.6f)]
    public void The_tip_text_moves_to_the_side_of_its_target_that_has_room(TipPosition side, float height)
    {
        var stage = Stage("ui_tut_shot_desc");
        stage.tipStartPosition = side;
        var tip = new PopupTipContent { stages = [stage] };
        tip.SetStageContent(0, Bounds.FromSize(new Vector3(0, height, 0), new Vector3(0.1f, 0.1f, 0)));
        UI.ShowTipPopup(tip);
        game.Seconds(2);
        var note = UIBounds.Absolute(Part("IconContainer/BG").Transform);
        if (side == TipPosition.Top)
            Assert.InRange(note.Max.Y, 0.7f, height);
        else
            Assert.InRange(note.Min.Y, height, 0);
    }

    [Fact]
    public void Tip_text_and_skip_button_do_not_cover_the_top_bar()
    {
        var bar = UI.Height() / 2 - 27 * UI.RootScale.Y;
        var tip = Game.Def.SeenFlags.ButtonTip(SeenFlag.firstItem);
        foreach (var height in new[] { -0.9f, -0.72f, -0.53f })
        {
            tip.SetStageContent(0, Bounds.FromSize(new Vector3(-0.4f, height, 0), new Vector3(0.16f, 0.16f, 0)));
            UI.ShowTipPopup(tip);
            game.Seconds(7);
            foreach (var part in new[] { "IconContainer/BG", "IconContainer/SkipContainer/SkipButton" })
                Assert.InRange(UIBounds.Absolute(Part(part).Transform).Max.Y, -1, bar);
            Tip.Skip();
            game.Until(() => !UI.IsShowingPopup(), 3);
        }
    }

    [Fact]
    public void A_tip_without_its_target_ends()
    {
        var ended = 0;
        foreach (var (wait, setter) in new (Func<bool>?, Action<PopupTipStage>?)[] { (() => true, null), (null, _ => PopupTip.instance!.Skip()) })
        {
            var tip = new PopupTipContent { stages = [Stage("ui_tut_swing_desc")], onFinished = () => ended++ };
            tip.SetStageContent(0, stageSetWaitFunction: wait, stageSetter: setter);
            UI.ShowTipPopup(tip);
            game.Until(() => UI.activePopup is PopupTip);
            game.Until(() => !UI.IsShowingPopup(), 15);
        }
        Assert.Equal(2, ended);
    }

    [Fact]
    public void A_tip_can_be_skipped_after_a_while_and_the_run_continues()
    {
        ScreenGame.StartFirstRun(0);
        game.Until(() => Game.state == GameState.Playing && UI.IsInHud());
        var stage = Stage("ui_tut_swing_desc");
        stage.useFinger = true;
        UI.ShowTipPopup(new PopupTipContent { stages = [stage], pauseGame = true });
        game.Until(() => UI.activePopup is PopupTip { state: UIBase.State.Active });
        Assert.True(Game.IsPaused());
        game.Tap(Key.Escape);
        game.Seconds(0.5f);
        Assert.True(UI.IsShowingPopup());
        game.Seconds(4);
        game.Tap("PopupTip/SkipButton");
        game.Until(() => !UI.IsShowingPopup(), 3);
        Assert.Equal(GameState.Playing, Game.state);
    }
}
