using Emberway.Engine;
using Emberway.Tests.Run;

namespace Emberway.Tests.Views;

public sealed class ConfirmTests : IDisposable
{
    readonly TestGame game = new();
    readonly List<string> answers = [];

    public ConfirmTests() => game.UntilInHub();

    public void Dispose() => game.Dispose();

    T Ask<T>(T question)
        where T : ConfirmRequest
    {
        question.title = "Sell it?";
        question.body = "It is gone then.";
        question.confirmCallBack = () => answers.Add(UI.activePopup!.state == UIBase.State.Active ? "yes" : "too late");
        question.noCallBack = () => answers.Add("no");
        UI.ShowConfirmation(question);
        game.Until(() => UI.activePopup?.state == UIBase.State.Active);
        return question;
    }

    void Closed() => game.Until(() => !UI.IsShowingPopup());

    [Fact]
    public void Each_way_to_close_a_confirmation_gives_its_answer_once()
    {
        Ask(new ConfirmRequest { showClose = true });
        game.Tap("PopupConfirm/Yes");
        game.Tap("PopupConfirm/Yes");
        Closed();
        Ask(new ConfirmRequest());
        game.Tap("PopupConfirm/No");
        Closed();
        Ask(new ConfirmRequest());
        game.Tap(Key.Escape);
        Closed();
        Ask(new ConfirmRequest { showClose = true });
        game.Tap("PopupConfirm/Close");
        Closed();
        Ask(new OkRequest());
        game.Tap("PopupConfirm/Ok");
        Closed();
        Ask(new OkRequest());
        game.Tap(Key.Escape);
        Closed();
        Ask(new OkRequest { showClose = true });
        game.Tap(Key.Escape);
        Closed();
        Ask(new ErrorRequest());
        game.Tap(Key.Escape);
        Closed();
        Assert.Equal(["yes", "no", "no", "yes", "yes"], answers);
    }

    [Fact]
    public void A_purchase_confirmation_shows_its_price_and_passes_it_on()
    {
        var paid = 0;
        Ask(new GoldPurchaseRequest { purchaseCost = 1500, purchaseCallBack = cost => paid += cost });
        Assert.Equal("1,500", TestGame.Find("PopupConfirm/Yes_LBL").Get<UILabel>()!.Text);
        game.Tap("PopupConfirm/Yes");
        Closed();
        Assert.Equal(1500, paid);
        Assert.Empty(answers);
    }

    [Theory]
    [InlineData(Key.D)]
    [InlineData(Key.Space)]
    [InlineData(Key.Enter)]
    public void Keys_press_OK_when_it_is_the_only_answer(Key key)
    {
        Ask(new OkRequest());
        game.Tap(key);
        Closed();
        Assert.Equal(["yes"], answers);
        foreach (var question in (ConfirmRequest[])[new ConfirmRequest(), new OkRequest { showClose = true }, new GoldPurchaseRequest()])
        {
            Ask(question);
            game.Tap(key);
            Assert.Equal(UIBase.State.Active, UI.activePopup!.state);
            game.Tap(Key.Escape);
            Closed();
        }
    }

    [Fact]
    public void A_popup_that_must_stay_open_does_not_close()
    {
        Ask(new OkRequest { closeOnConfirm = false });
        game.Tap("PopupConfirm/Ok");
        game.Tap("PopupConfirm/Ok");
        game.Tap(Key.Escape);
        game.Seconds(1);
        Assert.Equal(["yes", "yes"], answers);
        Assert.Equal(UIBase.State.Active, UI.activePopup!.state);
    }
}
