using Emberway.Engine;
using Emberway.Tests.Run;

namespace Emberway.Tests.Platform;

public sealed class AdvertTests : IDisposable
{
    readonly TestGame game = new();
    readonly List<bool> answers = [];

    public void Dispose() => game.Dispose();

    void Watch() => OrvADS.ShowRewardedAd(answers.Add, OrvADS.DEFAULT_PLACEMENT);

    [Fact]
    public void The_game_is_paused_and_silent_during_an_advert()
    {
        var steps = 0;
        Game.StartCR(Game.RunCodeWhileCR(() => steps++, () => true));
        // An opening view blocks clicks, but an advert can still be closed.
        using var block = UIPointer.Block("test");
        Watch();
        var before = steps;
        game.Seconds(3);
        Assert.Equal((before, 0f), (steps, Audio.MusicVolume));
        game.Tap("AdvertShow/Leave");
        Assert.Equal((false, 1f), (OrvADS.IsShowingAd, Audio.MusicVolume));
        game.Steps(10);
        Assert.InRange(steps, before + 9, before + 12);
        Assert.Equal([false], answers);
    }

    [Fact]
    public void Only_an_advert_watched_to_its_end_pays_and_each_request_is_answered_once()
    {
        Watch();
        game.Seconds(2);
        game.Focus(false);
        game.Seconds(20);
        Assert.True(OrvADS.IsShowingRewarded, "who turns away doesn't watch");
        game.Focus(true);
        game.Until(() => !OrvADS.IsShowingAd);
        Assert.Empty(answers);
        Watch();
        game.Seconds(1.2f);
        Assert.Equal([false, true], answers);

        Watch();
        game.Tap(Key.Escape);
        game.Seconds(1.2f);
        Assert.Equal([false, true, false], answers);

        OrvADS.HasAdverts = false;
        Watch();
        Assert.Equal([false, true, false, false], answers);
    }

    [Theory]
    [InlineData(UISubType.SubScreenEmberprint, "ActivateButton")]
    [InlineData(UISubType.SubScreenMysteryChestBonus, "CollectButton")]
    [InlineData(UISubType.PopupGemsAdOrLeave, "WatchAdButton")]
    public void Whoever_leaves_an_advert_is_not_told_that_there_is_none_and_can_watch_another(UISubType view, string button)
    {
        game.UntilInHub();
        if (!ViewExamples.Open(view, 0))
            UI.ShowSubScreen(view);
        game.Until(() => (UI.IsSubScreenActive(view) || UI.IsPopupActive(view)) && !UI.TransitionInProgress());
        for (var advert = 0; advert < 2; advert++)
        {
            game.Seconds(1.5f);
            game.Tap($"{view}/{button}");
            Assert.True(OrvADS.IsShowingRewarded);
            game.Tap("AdvertShow/Leave");
            game.Steps(5);
            Assert.DoesNotContain(UI.labelOverlay!.Object.GetAllInChildren<UILabel>(false), label => label.Text == Game.TEXT("ui_ads_error_body"));
        }
    }

    [Fact]
    public void An_advert_follows_some_runs_but_none_in_which_the_player_watched_one()
    {
        var pace = new EndRunInterstitialData();
        pace.SetInitialTier();
        Assert.Equal([false, false, false, false, false, true, false], Enumerable.Range(0, 7).Select(_ => pace.TryShowingInterstitial()));
        pace.WatchedRewardedAdDuringRun();
        Assert.False(pace.TryShowingInterstitial());
        pace.ClearWatchedRewardedAdFlag();
        for (var i = 0; i < 4; i++)
            PlayerManager.TrackRewardedAdWatch();
        Assert.Equal([false, false, false, false, false, true], Enumerable.Range(0, 6).Select(_ => pace.TryShowingInterstitial()));
    }
}
