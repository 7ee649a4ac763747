namespace Emberway;

/// <summary>The badges, colours and icons of the tabs' buttons.</summary>
public sealed partial class ScreenGame
{
    const float SelectedY = 13;
    const float RestingY = 11;

    Transform CharUpgrade_T = null!;
    Transform RaidTabLock_T = null!;

    static void Place(UISprite tab, float y) => tab.Transform.LocalPosition = tab.Transform.LocalPosition with { Y = y };

    static readonly Action<UISprite> selectedSprite = static tab => Place(tab, SelectedY);
    static readonly Action<UISprite> unSelectedSprite = static tab => Place(tab, RestingY);

    /// <summary>Updates the tabs' buttons. Called after every change that can show or hide a badge.</summary>
    public void CheckForNewNotifications() => CheckInnerScreensForNewNotifications();

    public void CheckInnerScreensForNewNotifications()
    {
        for (var i = 0; i < innerScreens.Length; i++)
        {
            var screen = innerScreens[i];
            ShowBadge(innerScreenNewNotifications[i], screen?.CheckForNewNotifications() == true);
            var selected = screen is not null && screen == selectedInnerScreen;
            tabButtons[i].Select(selected, selectedSprite, unSelectedSprite);
            if (screen?.OverrideTabIcon(out var icon) == true)
                tabIcons[i].Sprite = icon;
            tabSprites[i].Sprite = Look(screen, selected);
        }
        RaidTabLock_T.SetActive(!LiveOps.RaidActive || !IsOpen(InnerScreenType.InnerScreenEvent));
    }

    static void ShowBadge(OrvUIAnim? badge, bool isNew)
    {
        if (badge is null || badge.Object.ActiveSelf == isNew)
            return;
        if (isNew)
            badge.PlayAnimation(UIAnimationType.NewNotification);
        else
            badge.Object.SetActive(false);
    }

    static string Look(UIInnerScreen? screen, bool selected)
    {
        if (screen?.type == InnerScreenType.InnerScreenEvent && LiveOps.RaidActive)
            return selected ? "button_med_green_disabled" : "button_med_green";
        return selected ? "button_med_disabled"
            : screen?.ShowYellowTab() == true ? "button_med_selected"
            : "button_med";
    }

    /// <summary>Shows an arrow on the hero's tab when the player can spend gold or skill points on an upgrade.</summary>
    void MarkUpgrades() => CharUpgrade_T.SetActive(InnerScreenPlayer_V3.instance.OrNone()?.CheckForUpgrades() == true);

    /// <summary>True when there is news that the player hasn't read, or that has gifts left to take.</summary>
    public static bool ShowNewsNotif()
    {
        if (LiveOps.inst is not { newsPosts: { Count: > 0 } posts } || !LiveOps.NewsPost.MeetsLevelRequirement())
            return false;
        foreach (var post in posts)
        {
            if (post.IsCurrent && (!Game.localDataInstance.HasSeenNewsItem(post.id) || post.HasGifts))
                return true;
        }
        return false;
    }
}
