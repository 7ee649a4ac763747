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
    public void Following_a_promotion_pays_at_once_and_ends_it()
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
    public void A_declined_promotion_does_not_return_but_a_closed_one_does()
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
    public void A_promotion_without_a_web_address_pays_nothing()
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
