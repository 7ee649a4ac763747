using Emberway.Tests.Run;

namespace Emberway.Tests.LiveOperations;

/// <summary>An invitation to another game, as a server may send it.</summary>
public sealed class PromotionTests : IDisposable
{
    readonly TestGame game = new();
    readonly List<Uri> opened = [];

    public PromotionTests()
    {
        game.Until(() => LiveOps.inst is not null);
        WebLinks.opener = opened.Add;
        Invite("https://example.org/a");
    }

    public void Dispose() => game.Dispose();

    static PlayerData Profile => PlatformManager.saveData!.playerData;

    static void Invite(string address) =>
        LiveOps.inst!.globalSettings!.gamePromoDef = new GamePromoDef
        {
            FollowURL = address,
            MinimumTimeMins = 0,
            GemReward = 20,
            TimeSpan = new ServerTimeSpan { startTime = "1/1/2020", endTime = "1/1/2090" },
        };

    void Open()
    {
        Assert.True(UI.TryShowingGamePromo());
        game.Until(() => UI.IsPopupActive(UISubType.PopupGamePromo) && !UI.TransitionInProgress());
    }

    void UntilClosed() => game.Until(() => !UI.IsPopupActive(UISubType.PopupGamePromo));

    [Fact]
    public void Who_follows_is_paid_at_once_and_never_asked_again()
    {
        var gems = PlayerManager.Gems;
        Open();
        game.Tap("PopupGamePromo/Follow");
        game.Steps();
        Assert.Equal((gems + 20, "https://example.org/a"), (PlayerManager.Gems, Assert.Single(opened).AbsoluteUri));
        UntilClosed();
        Invite("https://example.org/a");
        Assert.False(UI.CanShowGamePromo());
        Assert.Equal(gems + 20, PlayerManager.Gems);
    }

    [Fact]
    public void Who_declines_is_left_alone_and_who_closes_is_asked_with_the_next_days_data()
    {
        Open();
        game.Tap("PopupGamePromo/Close");
        UntilClosed();
        Assert.False(UI.CanShowGamePromo());
        Assert.Empty(Profile.GamePromoNoThanksURLS);
        Invite("https://example.org/a");
        Open();
        game.Tap("PopupGamePromo/NoThanks");
        UntilClosed();
        Invite("https://example.org/a");
        Assert.False(UI.CanShowGamePromo());
        Assert.Empty(opened);
    }

    [Fact]
    public void An_address_that_is_no_page_pays_nothing()
    {
        var gems = PlayerManager.Gems;
        Invite("file:///etc/passwd");
        Open();
        game.Tap("PopupGamePromo/Follow");
        game.Seconds(3);
        Assert.Equal(gems, PlayerManager.Gems);
        Assert.Empty(opened);
        game.Tap("PopupGamePromo/Close");
        UntilClosed();
    }
}
