using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Views;

/// <summary>Buttons, labels and reusable parts.</summary>
public sealed class WrapperTests : ViewTest
{
    readonly UIBase view;

    public WrapperTests()
    {
        UI.ShowPopup(PopupA);
        game.Until(() => UI.IsPopupActive(PopupA) && !UI.TransitionInProgress());
        view = UI.activePopup!;
    }

    OrvButton MakeButton()
    {
        var item = new SceneObject("Press", view.Transform);
        var sprite = item.Add<UISprite>();
        sprite.Sprite = "button_small_green";
        sprite.SetSize(60, 18);
        sprite.Depth = 5;
        item.Add<BoxCollider2D>();
        return item.Add<OrvButton>();
    }

    OrvLabel MakeLabel()
    {
        var item = new SceneObject("Text", view.Transform);
        item.Add<UILabel>();
        return item.Add<OrvLabel>();
    }

    [Fact]
    public void A_button_shrinks_when_pressed_and_clicks_on_release()
    {
        var (button, clicks) = (MakeButton(), 0);
        button.clickCallback = () => clicks++;
        button.bulgeOnClick = true;
        game.Press("Press");
        Assert.Equal(0.95f, button.Transform.LocalScale.X, 3);
        game.Seconds(0.5f);
        Assert.InRange(button.holdTime, 0.48f, 0.54f);
        game.Release();
        Assert.Equal((1, 0f, 1f), (clicks, button.holdTime, button.Transform.LocalScale.X));
        game.Steps(4);
        Assert.True(button.sprite!.Width > 60);
        game.Seconds(0.5f);
        Assert.Equal(new Vector2(60, 18), button.sprite.Size);
    }

    [Fact]
    public void A_button_released_outside_or_disabled_while_pressed_does_not_click()
    {
        var (button, clicks) = (MakeButton(), 0);
        button.clickCallback = () => clicks++;
        game.Press("Press");
        game.Move(new Vector2(0, 60));
        Assert.Equal((false, 1f), (button.holdingDown, button.Transform.LocalScale.X));
        game.Release();

        game.Press("Press");
        button.EnableButton(false);
        Assert.Equal("button_small_grey", button.sprite!.Sprite);
        game.Release();
        game.Tap("Press");
        Assert.Equal((0, false, 1f), (clicks, button.holdingDown, button.Transform.LocalScale.X));

        button.SetButtonColor(ButtonColorType.Red);
        button.EnableButton(true);
        Assert.Equal("button_small_red", button.sprite.Sprite);
        game.Tap("Press");
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void A_label_has_its_own_style_again_after_a_flash()
    {
        var label = MakeLabel();
        label.NewStyle = new UILabelStyle(UILabelFontType.OrvFont_10, UILabelColorType.Green, UILabelSizeType.Medium_10, UILabelStrokeType.Black);
        var own = label.label.Color;
        var flash = new UILabelStyle(UILabelFontType.OrvFont_10, UILabelColorType.Red, UILabelSizeType.Medium_10, UILabelStrokeType.White);
        label.StyleSwap(0.2f, flash);
        game.Seconds(0.1f);
        label.StyleSwap(0.2f, flash);
        Assert.NotEqual(own, label.label.Color);
        game.Seconds(0.3f);
        Assert.Equal(own, label.label.Color);

        label.StyleSwap(0.2f, flash);
        label.Object.SetActive(false);
        label.Object.SetActive(true);
        Assert.Equal(own, label.label.Color);
        Assert.Null(Hidden(label).StyleSwap(1, flash));
    }

    static OrvLabel Hidden(OrvLabel label)
    {
        label.Object.SetActive(false);
        return label;
    }

    [Fact]
    public void A_new_language_changes_visible_and_hidden_labels()
    {
        Write("texts/German.csv", "token;text\nui_common_paused;Angehalten\n");
        var (shown, hidden, built) = (MakeLabel(), MakeLabel(), MakeLabel());
        foreach (var label in new[] { shown, hidden })
            (label.usesLocalization, label.Token) = (true, "ui_common_paused");
        hidden.Object.SetActive(false);
        built.label.Text = "7 of 9";
        LocalizationManager.ChangeLanguage(LocalizedLanguage.German);
        hidden.Object.SetActive(true);
        Assert.NotEqual("Paused", shown.label.Text);
        Assert.Equal((shown.label.Text, "7 of 9"), (hidden.label.Text, built.label.Text));
    }

    [Fact]
    public void Interface_elements_appear_one_by_one_and_can_be_hidden_while_they_appear()
    {
        var shown = new List<int>();
        var row = Enumerable
            .Range(0, 4)
            .Select(i => new UIElement(
                new SceneObject("Row", view.Transform).Add<UIWidget>(),
                showWait: i == 1 ? 0.4f : 0.1f,
                onShowAction: () => shown.Add(i),
                canShow: () => i != 2
            ))
            .ToList();
        row.InstaHide();
        var revealing = Game.StartCR(row.Show());
        Assert.Equal([0], shown);
        game.Seconds(0.2f);
        Assert.Equal([0, 1], shown);
        game.Seconds(0.45f);
        Assert.Equal([0, 1, 3], shown);
        game.Seconds(0.15f);
        Assert.False(revealing.Running);

        row[0].fadeInTime = row[0].fadeOutTime = 0.5f;
        Game.StartCR(row[0].Show());
        game.Seconds(0.25f);
        Game.StartCR(row[0].Hide());
        Assert.InRange(row[0].widget.Alpha, 0.4f, 0.6f);
        game.Seconds(0.6f);
        Assert.False(row[0].widget.Object.ActiveSelf);
    }

    [Fact]
    public void An_effect_interrupted_by_closing_its_view_does_not_return_with_the_next_one()
    {
        UI.ShowAnimationAt(view.Transform, Vector3.Zero, UIAnimationType.TrashPoof, 5);
        new SceneObject("Gem", view.Transform).Add<UIWidget>().Sparkle(3, 3, 0, view.Transform);
        game.Steps(2);
        var effects = view.Object.GetAllInChildren<OrvUIAnim>().Where(anim => anim.Name == CmpParticle.CMP_NAME).ToArray();
        Assert.Equal(4, effects.Count(effect => effect.Object.ActiveInTree));
        view.Close();
        game.Until(() => !UI.IsShowingPopup());
        UI.ShowPopup(PopupA);
        game.Until(() => UI.IsPopupActive(PopupA));
        Assert.True(view.Object.ActiveInTree);
        Assert.DoesNotContain(effects, effect => effect.Object.ActiveInTree);
    }

    [Fact]
    public void A_button_shows_its_own_text_before_it_acts()
    {
        var button = MakeButton();
        button.scrollTextToken = "ui_common_paused";
        button.clickCallback = () => UI.ShowText("too dear", Vector3.Zero, UILabelColorType.Red);
        game.Tap("Press");
        Assert.Contains(UI.labelOverlay!.Object.GetAllInChildren<UILabel>(), label => label.Text == "too dear");
    }

    [Fact]
    public void A_hover_animation_ends_when_its_object_is_destroyed()
    {
        var (item, asked, done) = (new SceneObject("Hover", view.Transform), 0, false);
        Game.StartCR(UI.HoverItWhileCR(item.Transform, 4, 20, () => ++asked < 1000, () => done = true));
        game.Seconds(0.1f);
        item.Destroy();
        game.Seconds(0.3f);
        Assert.True(done);
        Assert.InRange(asked, 1, 5);
    }

    [Fact]
    public void Interface_positions_are_calculated_from_anchors_offsets_and_pages()
    {
        Assert.Equal(new Vector2(170, 300), UI.FinalSize());
        Assert.Equal(new Vector3(1, 5, 7), (UI.ToPositionY(5) with { OffsetX = 3 }).From(new Vector3(1, 2, 7)));
        Assert.Equal(new Vector3(4, 2, 7), UI.ToOffset(3, 0).From(new Vector3(1, 2, 7)));
        Assert.Equal((0, 1), (UI.GetSlotPageIndex(14, 3, 5), UI.GetSlotPageIndex(15, 3, 5)));
        // A closed view is just outside the edge from which it enters.
        Assert.Equal(new Vector2(0, -170), UIBase.GetTransPosition(UIPosition.BottomCenter, Bounds.FromSize(Vector3.Zero, new Vector3(100, 40, 0))));
        Assert.Equal(Vector2.Zero, UIBase.GetTransPosition(UIPosition.Center, default));
        var corner = UI.GetAnchoredWidget(UIPosition.TopRight, UI.uiRoot.Transform, false);
        Assert.Equal(new Vector3(85, 150, 0), corner.Transform.LocalPosition);
    }
}
