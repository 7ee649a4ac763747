namespace Emberway.Tests.Run;

public sealed class DialogueInRunTests : RunTest
{
    [Fact]
    public void Swings_that_go_on_when_a_dialogue_begins_don_t_turn_an_unread_page()
    {
        var read = false;
        var line = new DialogueData
        {
            preLocalizedText = "Wait! You must hear this.",
            onEnd = () => read = true,
            oneShot = true,
        };
        UI.ShowDialogPopup(line);
        game.Until(() =>
        {
            game.Swing();
            return PopupDialog.showingDialogEnd && UI.activePopup is PopupDialog { state: UIBase.State.Active };
        });
        game.Swing();
        Assert.False(read);
        game.Seconds(1);
        game.Swing();
        Assert.True(read);
    }
}
