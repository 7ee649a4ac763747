using Emberway.Engine;

namespace Emberway.Tests.Run;

public sealed class DialogueInRunTests : RunTest
{
    bool read;

    void Talk()
    {
        UI.ShowDialogPopup(
            new DialogueData
            {
                preLocalizedText = "Wait! You must hear this.",
                onEnd = () => read = true,
                oneShot = true,
            }
        );
        game.Until(() => UI.activePopup is PopupDialog { state: UIBase.State.Active });
    }

    void Act(Key key)
    {
        if (key == Key.None)
            game.Swing();
        else
            game.Tap(key);
    }

    [Fact]
    public void Swings_that_go_on_when_a_dialogue_begins_don_t_turn_an_unread_page()
    {
        Talk();
        game.Until(() =>
        {
            game.Swing();
            return PopupDialog.showingDialogEnd;
        });
        game.Swing();
        Assert.False(read);
        game.Seconds(1);
        game.Swing();
        Assert.True(read);
    }

    /// <param name="key">None for the mouse.</param>
    [Theory]
    [InlineData(Key.None, true)]
    [InlineData(Key.D, false)]
    [InlineData(Key.Space, true)]
    [InlineData(Key.Enter, true)]
    public void Presses_meant_for_the_fight_don_t_skip_a_dialogue_that_has_just_begun(Key key, bool completes)
    {
        Talk();
        for (var press = 0; press < 7; press++)
            Act(key);
        Assert.False(PopupDialog.showingDialogEnd);
        game.Seconds(0.3f);
        Act(key);
        Assert.Equal(completes, PopupDialog.showingDialogEnd);
        game.Until(() => PopupDialog.showingDialogEnd);
        game.Seconds(1);
        Assert.False(read);
        Act(key);
        Assert.True(read);
    }

    [Fact]
    public void A_click_that_began_too_early_doesn_t_complete_the_line()
    {
        Talk();
        game.PressWorld(CameraPlace);
        game.Seconds(0.9f);
        game.Release();
        Assert.False(PopupDialog.showingDialogEnd);
    }

    [Fact]
    public void The_key_that_ends_a_dialogue_does_nothing_in_the_run()
    {
        PlayerManager.AddToolInstance(DefManager.GetToolDef(0)!.MakeNew(), true);
        Hero.CreateBattleTool();
        Talk();
        game.Until(() => PopupDialog.showingDialogEnd);
        game.Seconds(1);
        foreach (var key in (Key[])[Key.Space, Key.D])
            Input.Feed(new InputEvent(InputKind.KeyPressed, Key: key));
        game.Until(() => read && !UI.IsShowingPopup());
        game.Seconds(1);
        Assert.False(Hero.specialAttack.active);
        foreach (var key in (Key[])[Key.Space, Key.D])
            Input.Feed(new InputEvent(InputKind.KeyReleased, Key: key));
        game.Seconds(0.5f);
        Assert.False(Hero.HasToolOnCooldown());
        game.Tap(Key.Space);
        Assert.True(Hero.HasToolOnCooldown());
    }
}
