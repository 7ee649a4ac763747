namespace Emberway;

/// <summary>Views that open by themselves in the hub: interrupted prize reels, important news, the daily gift, and the announcement of a raid.</summary>
public sealed partial class ScreenGame
{
    const float FirstLook = 2;

    /// <summary>The greeting after a long absence. It can still be waiting when the next day begins.</summary>
    Routine? welcome;

    /// <summary>Starts the routines that open these views a little later.</summary>
    void StartVisit()
    {
        Routines.Start(StartupBombardmentCR(), Object);
        if (welcome is not { Running: true })
            welcome = Routines.Start(WelcomeBackCR(), Object);
    }

    IEnumerator StartupBombardmentCR()
    {
        yield return Wait.Seconds(FirstLook);
        // Between two announcements no view is open for a moment, so a single check isn't enough.
        yield return UntilQuietCR();
        UI.ShowInterruptedReels();
        if (LiveOps.inst is not { } live)
            yield break;
        if (LiveOps.NewsPost.MeetsLevelRequirement() && live.newsPosts.Exists(MustBeSeen))
            UI.ShowPopup(UISubType.PopupNews);
        GreetForTheDay();
    }

    /// <summary>The end of the day for which the hub has greeted the player. The reset itself can also happen when a page closes.</summary>
    int greetedUntil;

    /// <summary>Called when the daily reset has come since the hub opened: updates all tabs and offers the new day's news and gift.</summary>
    void BeginNewDay()
    {
        DailyRollover.Check();
        greetedUntil = DailyRollover.EndOfDay;
        MapRaids.FetchData();
        foreach (var tab in Tabs)
            tab.Init();
        StartVisit();
    }

    static bool MustBeSeen(LiveOps.NewsPost post) => post is { IsCurrent: true, forceShow: true } && !Game.localDataInstance.HasSeenNewsItem(post.id);

    /// <summary>Requests the gift's window before the gift is granted, so that announcements about its contents come after it.</summary>
    static void GreetForTheDay()
    {
        if (!Game.RUN_DAILY_LOGIN || LiveOps.inst?.dailyLoginBonus is not { rewards.Count: > 0 })
            return;
        Game.RUN_DAILY_LOGIN = false;
        UI.ShowPopup(UISubType.PopupDailyLogin);
        DailyLogin.Book();
    }

    /// <summary>Announces a raid once. The window itself marks the raid as announced.</summary>
    public static void TryShowingRaidPopup()
    {
        if (
            LiveOps.RaidActive
            // If the player has already opened another view, the announcement waits until the hub opens next.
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
