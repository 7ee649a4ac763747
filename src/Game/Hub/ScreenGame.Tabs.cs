using Emberway.Utils;

namespace Emberway;

/// <summary>Switches between the tabs: one is open at a time, and the old one slides out while the new one slides in.</summary>
public sealed partial class ScreenGame
{
    const float SlideTime = 0.2f;
    const float SlideDelay = 0.1f;

    Routine? scrollCR;

    Transform BattleTabHighlight_T = null!;
    UISprite BattleTabHighlight_UISprite = null!;

    /// <summary>The open tab; null before the hub has opened for the first time.</summary>
    public static UIInnerScreen? selectedInnerScreen;

    /// <summary>The tab to select when the hub opens next; null keeps the last one.</summary>
    public static InnerScreenType? innerScreenToDefaultTo;

    public bool inTransition => scrollCR is not null;

    bool IsOpen(InnerScreenType tab) => innerScreens[(int)tab] is not null;

    void OpenWantedTab()
    {
        var asked = innerScreenToDefaultTo;
        innerScreenToDefaultTo = null;
        if (asked is { } tab && IsOpen(tab))
            SelectTab(tab, true, null);
        else if (!selectedInnerScreen.Exists())
            SelectTab(DefManager.globalPlayerDataFile.defaultScreen, true, null);
    }

    /// <summary>Opens the tab that a clicked reminder is about. Other reminders, and those clicked while another view is open, change nothing.</summary>
    public void FollowReminder(LocalNotificationType reminder)
    {
        if (UI.IsShowingSubscreen() || UI.IsBusyWithPopups())
            return;
        switch (reminder)
        {
            case LocalNotificationType.FullEnergy:
                SelectTab(InnerScreenType.InnerScreenBattle, false, null);
                break;
            case LocalNotificationType.DailyRewardsReset or LocalNotificationType.FreeItemsRefreshed or LocalNotificationType.FreeItemToGetReminder:
                SelectTab(InnerScreenType.InnerScreenShop, false, null);
                break;
        }
    }

    /// <summary>Has no effect while the tabs are sliding.</summary>
    /// <param name="scrollComplete">Called when the tab has reached its position.</param>
    public void SelectTab(InnerScreenType nextInnerScreenType, bool instant, Action? scrollComplete)
    {
        UI.DismissInfo();
        var previous = selectedInnerScreen.OrNone();
        if (inTransition || previous?.type == nextInnerScreenType)
            return;
        if (innerScreens[(int)nextInnerScreenType] is not { } next)
            return;
        instant |= previous is null;
        selectedInnerScreen = next;
        if (!instant)
            Flourish(nextInnerScreenType);
        foreach (var tab in Tabs)
            tab.Object.SetActive(tab == next || !instant && tab == previous);
        RefreshIAPShortcutBarVisibility(nextInnerScreenType);
        if (instant)
        {
            next.Transform.LocalPosition = Vector3.Zero;
            scrollComplete?.Invoke();
        }
        else
        {
            scrollCR = Routines.Start(ScrollSectionsCR(previous!.Transform, next.Transform, previous.type < nextInnerScreenType, scrollComplete), Object);
        }
        next.Init();
        CharUpgrade_T.SetActive(false);
        // While a tip is open, the hub doesn't have the focus and wouldn't update the tabs' buttons by itself.
        CheckInnerScreensForNewNotifications();
    }

    void ClickedShop()
    {
        SelectTab(InnerScreenType.InnerScreenShop, false, null);
        Game.regeneratedFreeItemsShowNotif = false;
    }

    /// <summary>Opens the shop and scrolls to the section that sells the currency.</summary>
    public void OpenShop(CurrencyType wanted)
    {
        if (InnerScreenShop.instance.OrNone() is not { } shop)
            return;
        Action scroll = wanted switch
        {
            CurrencyType.Gold => shop.ScrollToGoldSection,
            CurrencyType.Energy => shop.ScrollToEnergySection,
            _ => shop.ScrollToGemSection,
        };
        if (selectedInnerScreen == shop)
            scroll();
        else
            SelectTab(InnerScreenType.InnerScreenShop, false, scroll);
    }

    void Flourish(InnerScreenType tab)
    {
        Audio.PlaySound(SoundFXType.UiSwipeHorizontal);
        if (tab != InnerScreenType.InnerScreenBattle)
            return;
        TweenRoutines.Pop(BattleTabHighlight_T, 0.2f, 0.2f);
        BattleTabHighlight_UISprite.Sparkle(2, 5, 0.05f);
    }

    IEnumerator ScrollSectionsCR(Transform slideOutT, Transform slideInT, bool scrollLeft, Action? scrollComplete)
    {
        var aside = new Vector3(scrollLeft ? UI.cachedSize.X : -UI.cachedSize.X, 0, 0);
        Routines.Start(TweenRoutines.Move(slideInT, aside, Vector3.Zero, SlideTime, UI.curves.transIn, startDelay: SlideDelay), Object);
        yield return TweenRoutines.Move(slideOutT, slideOutT.LocalPosition, -aside, SlideTime, UI.curves.transOut);
        slideOutT.SetActive(false);
        scrollComplete?.Invoke();
        scrollCR = null;
    }

    /// <summary>Places the open tab at once. A slide stops when the hub closes, and would leave the tabs between two positions.</summary>
    void EndSlide()
    {
        Game.StopCR(ref scrollCR);
        foreach (var tab in Tabs)
        {
            tab.Transform.LocalPosition = Vector3.Zero;
            tab.Object.SetActive(tab == selectedInnerScreen);
        }
    }

    /// <summary>Shows the buttons for the shop's sections below the top bar while the shop's tab is open.</summary>
    public void RefreshIAPShortcutBarVisibility(InnerScreenType toCheck)
    {
        if (toCheck == InnerScreenType.InnerScreenShop)
            topInfoBar.OrNone()?.ShowIAPShortcutBanner();
        else
            topInfoBar.OrNone()?.HideIAPShortcutBanner();
    }

    [StaticReset]
    internal static void ResetStatics() =>
        (instance, selectedInnerScreen, innerScreenToDefaultTo, showBlackFadeOut, finalLocalInnerScreenSize) = (null, null, null, false, default);
}
