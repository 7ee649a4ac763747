using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Views;

/// <summary>The overlay above all views, and small features that views share.</summary>
public sealed class OverlayTests : ViewTest
{
    static UILabel Word => UI.labelOverlay!.Object.GetAllInChildren<UILabel>().First(label => label.Name == "ScreenLabelOverlay_LBL");

    [Fact]
    public void A_new_overlay_text_replaces_the_old_one()
    {
        UI.ShowText("a long way over the edge", new Vector3(0.55f, 0, 0), UILabelColorType.White);
        Assert.True(Word.Corners.Bounds.Max.X < UI.MaxX(), "it reaches over the edge");
        var start = Word.Transform.Position.Y;
        game.Seconds(1.9f);
        Assert.True(Word.Transform.Position.Y > start && Word.Alpha < 0.5f);
        UI.ShowTextSlamFade("two", Vector3.Zero, UILabelColorType.Red);
        Assert.Equal(("two", 0f), (Word.Text, Word.Transform.Position.Y));
        game.Seconds(1.1f);
        Assert.Equal((1f, true), (Word.Alpha, Word.Object.ActiveInTree));
        game.Seconds(0.8f);
        Assert.False(Word.Object.ActiveSelf);
    }

    [Fact]
    public void A_long_overlay_text_wraps_within_the_screen_and_stays_long_enough_to_be_read()
    {
        UI.ShowText("Finish the area before this one, and the one before that", Vector3.Zero, UILabelColorType.Red);
        Assert.True(Word.LineCount > 1 && Word.IsLegible && Word.Corners.Bounds.Max.X < UI.MaxX());
        game.Seconds(3.4f);
        Assert.Equal(1, Word.Alpha);
        UI.ShowText("+1", Vector3.Zero, UILabelColorType.White);
        Assert.InRange(Word.Width, 1, 30);
    }

    [Fact]
    public void An_info_bubble_stays_within_the_screen_and_closes_when_a_view_opens()
    {
        var bubble = UI.labelOverlay!.cmpInfoThing!;
        UI.labelOverlay.ShowInfoThing("Ember", "It burns in every hero and lights up his way home.", new Vector2(0.5f, 0.95f));
        game.Seconds(1);
        var bounds = bubble.gameObject.GetAllInChildren<UISprite>().First().Corners.Bounds;
        Assert.True(bounds.Min.X > UI.MinX() && bounds.Max.X < UI.MaxX() && bounds.Max.Y < UI.MaxY(), $"{bounds}");
        Assert.True(bubble.isActive);
        UI.ShowPopup(PopupA);
        game.Until(() => UI.IsPopupActive(PopupA));
        game.Seconds(0.3f);
        Assert.False(bubble.gameObject.ActiveSelf);
        UI.labelOverlay.ShowInfoThing("Ember", "", Vector2.Zero);
        game.Seconds(4);
        Assert.False(bubble.gameObject.ActiveSelf);
    }

    [Fact]
    public void The_dark_overlay_shows_the_text_of_the_last_request()
    {
        var overlay = UI.blackOverlay!;
        var panel = overlay.gameObject.Get<UIPanel>()!;
        var label = overlay.gameObject.GetAllInChildren<UILabel>().Single();
        overlay.RunOverlayParams(new UIOverlayParams { textToken = "ui_common_okay", fadeAmount = 0.5f });
        game.Seconds(1);
        Assert.Equal((0.5f, 1f, Game.TEXT("ui_common_okay")), (panel.Alpha, label.Alpha, label.Text));
        overlay.RunOverlayParams(new UIOverlayParams { textToken = "ui_common_paused", holdShowingTime = 0.1f });
        game.Seconds(0.7f);
        Assert.Equal(Game.TEXT("ui_common_paused"), label.Text);
        game.Seconds(2);
        Assert.False(overlay.gameObject.ActiveSelf);
    }

    [Fact]
    public void The_frame_of_a_grid_fits_its_visible_content()
    {
        var row = CmpGrid.Spawn(UI.labelOverlay!.Transform, "Page", 3, 32, 32, UIPivot.Center)!;
        Assert.Equal(new Vector2(96, 32), row.widget.Size);
        new SceneObject("Content", row.transform).Add<UIWidget>().SetSize(100, 40);
        var hidden = new SceneObject("Hidden", row.transform);
        hidden.Add<UIWidget>().SetSize(500, 500);
        hidden.SetActive(false);
        row.AddBackgroundFrame(1);
        Assert.Equal(new Vector2(111, 51), row.frame!.Size);
        row.Destroy();
        Assert.Same(row.frame, CmpGrid.Spawn(UI.labelOverlay.Transform, "Next", 1, 32, 32, UIPivot.Center)!.frame);
    }

    [Fact]
    public void A_live_effect_restores_its_widget_when_it_is_disabled()
    {
        var item = new SceneObject("Alive", UI.labelOverlay!.Transform);
        item.Add<UIWidget>().Alpha = 0.8f;
        item.Transform.LocalPosition = new Vector3(5, 7, 0);
        var life = item.Add<UILiveEffect>();
        life.Enabled = false;
        (life.rotate, life.floatUpDown, life.floatAmount, life.floatSpeed) = (true, true, 10, 3);
        (life.bulge, life.bulgeAmount, life.bulgeSpeed) = (true, Vector2.One, Vector2.One);
        (life.useAlphaPulse, life.alphaMax, life.alphaPulseSpeed) = (true, 1, 4);
        (Vector3, float, Vector3, float) State() =>
            (item.Transform.LocalPosition, item.Transform.LocalRotation, item.Transform.LocalScale, item.Get<UIWidget>()!.Alpha);
        var before = State();
        life.Enabled = true;
        using (Game.Pause("test"))
            game.Seconds(0.5f);
        Assert.Equal(7 + 10 * MathF.Sin(1.5f), item.Transform.LocalPosition.Y, 0.5f);
        Assert.NotEqual(before.Item4, State().Item4);
        life.Enabled = false;
        Assert.Equal(before, State());
    }

    /// <summary>The colour is that of a widget or of a picture in the world.</summary>
    [Fact]
    public void A_colour_pulse_ends_in_its_base_colour()
    {
        var widget = new SceneObject("Widget", UI.labelOverlay!.Transform).Add<UILabel>();
        var picture = new SceneObject("Picture").Add<SpriteRenderer>();
        foreach (var item in new[] { widget.Object, picture.Object })
        {
            var life = item.Add<UILiveEffect>();
            life.Enabled = false;
            (life.useColorPulse, life.color1) = (true, Color.Red);
            life.Enabled = true;
        }
        game.Seconds(0.5f);
        Assert.Equal((Color.White, Color.White), (widget.Color, picture.Color));
        widget.Object.SetActive(false);
        picture.Object.SetActive(false);
        Assert.Equal((Color.Red, Color.Red), (widget.Color, picture.Color));
    }

    [Fact]
    public void Fireworks_appear_one_after_another_along_a_line()
    {
        var places = new List<float>();
        var ended = 0f;
        var start = Clock.Time;
        UI.ShowFireworkLine(
            Bounds.FromSize(new Vector3(0, 1, 0), new Vector3(4, 2, 0)),
            4,
            0.1f,
            false,
            () => ended = (float)(Clock.Time - start),
            place => places.Add(place.X)
        );
        Assert.Equal([1.5f], places);
        game.Seconds(0.5f);
        Assert.Equal([1.5f, 0.5f, -0.5f, -1.5f], places);
        Assert.Equal(0.4f, ended, 0.03f);
    }
}
