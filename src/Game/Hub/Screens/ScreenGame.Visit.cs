namespace Emberway;

/// <summary>What opens by itself when the player comes home: reels that were still turning, news that can't wait, the gift of the day, and a raid that has begun.</summary>
public sealed partial class ScreenGame
{
    const float FirstLook = 2;

    /// <summary>It may still wait for its moment when the next day begins.</summary>
    Routine? welcome;

    /// <summary>What opens by itself a little later.</summary>
    void StartVisit()
    {
        Routines.Start(StartupBombardmentCR(), Object);
        if (welcome is not { Running: true })
            welcome = Routines.Start(WelcomeBackCR(), Object);
    }

    IEnumerator StartupBombardmentCR()
    {
        yield return Wait.Seconds(FirstLook);
        // Between two announcements, and before a lesson, nothing is open for a moment.
        yield return UntilQuietCR();
        UI.ShowInterruptedReels();
        if (LiveOps.inst is not { } live)
            yield break;
        if (LiveOps.NewsPost.MeetsLevelRequirement() && live.newsPosts.Exists(MustBeSeen))
            UI.ShowPopup(UISubType.PopupNews);
        GreetForTheDay();
    }

    /// <summary>Midnight finds the player on any tab. What the tabs tell of the day is told anew, and the visit begins again.</summary>
    void BeginNewDay()
    {
        DailyRollover.Check();
        MapRaids.FetchData();
        foreach (var tab in Tabs)
            tab.Init();
        StartVisit();
    }

    static bool MustBeSeen(LiveOps.NewsPost post) => post is { IsCurrent: true, forceShow: true } && !Game.localDataInstance.HasSeenNewsItem(post.id);

    /// <summary>The window comes first: what a gift makes the game announce then follows it.</summary>
    static void GreetForTheDay()
    {
        if (!Game.RUN_DAILY_LOGIN || LiveOps.inst?.dailyLoginBonus is not { rewards.Count: > 0 })
            return;
        Game.RUN_DAILY_LOGIN = false;
        UI.ShowPopup(UISubType.PopupDailyLogin);
        DailyLogin.Book();
    }

    /// <summary>The window writes down that it was shown, so it comes once a raid.</summary>
    public static void TryShowingRaidPopup()
    {
        if (
            LiveOps.RaidActive
            // A player who has opened something already gets no tip until the next return.
            && !UI.IsShowingSubscreen()
            && !TipManager.IsTipActive()
            && !UI.IsPopupActive(UISubType.PopupTip)
            && !UI.PopupRequests.Any(request => request.subType is UISubType.PopupTip or UISubType.PopupEventInfo)
            && LiveOps.inst?.raid is { } raid
            && PlatformManager.saveData!.playerData.raidStartPopupShown != raid.timeSpan.startTime
            && PlayerManager.PlayerLevel >= raid.minPlayerLevelEntry
        )
            UI.ShowPopup(UISubType.PopupEventInfo);
    }

    /// <summary>The ember asks for the player's name.</summary>
    public static IEnumerator ShowNamingPopupCR() => UI.ShowDialogPopupCR(Character.Ember, Game.TEXTNS("player_name_body", 2));

    public static IEnumerator ShowNewsCR()
    {
        UI.ShowPopup(UISubType.PopupNews);
        yield return UI.WaitUntilPopupIsActive(UISubType.PopupNews);
        yield return UI.WaitUntilPopupIsClosed(UISubType.PopupNews);
    }
}
