using Emberway.Engine;
using Emberway.Tests.Run;
using static Emberway.UI;

namespace Emberway.Tests.Views;

public sealed class ScreenManagerTests : ViewTest
{
    const int Open = PlainView.Steps + 3;

    [Fact]
    public void Popups_wait_their_turn_and_one_view_opens_at_a_time()
    {
        ShowPopup(PopupA);
        ShowPopup(PopupB);
        ShowSubScreen(SubScreen);
        game.Steps();
        Assert.True(IsPopupActive(PopupA) && !IsShowingSubscreen() && TransitionInProgress());
        game.Steps(Open);
        Assert.True(IsSubScreenActive(SubScreen), "a sub-screen opens beneath a popup");
        Assert.True(activePopup!.hasFocus && !activeSubscreen!.hasFocus && !activeScreen!.hasFocus);
        var first = activePopup;
        first.Close();
        game.Until(() => IsPopupActive(PopupB));
        Assert.False(first.Object.ActiveSelf);

        var again = new UIRequest(PopupA, UIType.Popup);
        PopupRequests.Enqueue(again);
        activePopup!.Close();
        game.Until(() => IsPopupActive(PopupA));
        Assert.Same(first, activePopup);
        Assert.Same(again, Popup!.Request);
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void A_new_screen_closes_the_old_one_first_and_a_hub_request_is_never_dropped()
    {
        ShowScreen(ScreenA);
        ShowScreen(ScreenB);
        Assert.Single(ScreenRequests);
        ShowScreen(UISubType.ScreenGame);
        ShowScreen(UISubType.ScreenGame);
        Assert.Equal([ScreenA, UISubType.ScreenGame], ScreenRequests.Select(request => request.subType));
        game.Until(() => IsScreenActive(ScreenA));
        Assert.Equal(UISubType.ScreenGame, previousScreen!.subType);
        game.Until(IsInScreenGame);
        game.Steps(Open);
        ShowScreen(UISubType.ScreenGame);
        Assert.Empty(ScreenRequests);
    }

    [Fact]
    public void A_view_without_a_template_is_dropped_and_closes_nothing()
    {
        ShowScreen(UISubType.ScreenHUD + 100);
        ShowPopup(Missing);
        ShowPopup(PopupA);
        game.Steps();
        Assert.True(IsPopupActive(PopupA));
        game.Steps(Open);
        Assert.True(IsInScreenGame() && activeScreen!.state == UIBase.State.Active);
        Assert.Equal(2, game.Complaints.Count);
    }

    [Fact]
    public void A_view_can_be_closed_while_it_opens()
    {
        ShowPopup(PopupA);
        game.Steps(4);
        var popup = Popup!;
        popup.Close();
        game.Steps(3);
        popup.Close();
        game.Until(() => !IsShowingPopup());
        game.Steps(2 * PlainView.Steps);
        Assert.Equal(["comes", "goes", "cleaned"], popup.Happened);
        Assert.Equal(UIBase.State.NotActive, popup.state);
    }

    [Fact]
    public void One_press_of_Escape_closes_the_view_on_top()
    {
        ShowSubScreen(SubScreen);
        ShowPopup(PopupA);
        game.Steps(2 * Open);
        game.Tap(Key.Escape);
        game.Steps(2 * Open);
        Assert.True(!IsShowingPopup() && IsShowingSubscreen());
        game.Tap(Key.Escape);
        game.Steps(2 * Open);
        Assert.False(IsShowingSubscreen());
    }

    [Fact]
    public void A_run_continues_when_the_last_view_that_paused_it_has_closed()
    {
        TestGame.PretendRun();
        ShowSubScreen(SubScreen);
        ShowPopup(PopupA);
        game.Steps(2 * Open);
        activePopup!.Close();
        game.Steps(2 * Open);
        Game.SetGameState(GameState.Playing);
        Assert.True(Game.IsPaused(), "the sub-screen still holds it");
        activeSubscreen!.Close();
        game.Steps(2 * Open);
        Assert.Equal(GameState.Playing, Game.state);
    }

    [Fact]
    public void A_view_without_focus_takes_no_clicks_and_gets_its_state_back()
    {
        ShowSubScreen(SubScreen);
        game.Steps(Open);
        var ground = activeSubscreen!.Object.Find("Ground")!.Get<BoxCollider2D>()!;
        var off = activeSubscreen.Object.Add<BoxCollider2D>();
        off.Enabled = false;
        ShowPopup(PopupA);
        game.Steps(Open);
        Assert.False(ground.Enabled);
        activePopup!.Close();
        game.Steps(Open);
        Assert.True(ground.Enabled && !off.Enabled);
    }
}
