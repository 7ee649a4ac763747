using Emberway.Utils;
using Math = System.Math;

namespace Emberway;

/// <summary>The fair, which is open while a raid runs.</summary>
public sealed partial class ScreenGame
{
    const int UsualRaidLevel = 15;

    UILabel RaidTimeUntil_UILabel = null!;
    int secondsToRaid;

    /// <summary>The rewards of a raid fly out of this icon.</summary>
    public static UISprite? RaidIcon => instance.OrNone()?.RaidTabIcon_UISprite;

    /// <summary>Opens the tab as if its button was tapped.</summary>
    public void RunRaidTab() => RaidTab_OrvButton.RunButtonCode();

    void ClickedRaid()
    {
        if (!LiveOps.RaidActive || LiveOps.inst?.raid is not { } raid)
        {
            UI.ShowText(WhyNoRaid(), RaidTabIcon_UISprite.Transform.Position, UILabelColorType.Red);
            return;
        }
        if (SpecialEventCompletion.Instance is { } season)
            season.showDailyRolloverNotif = false;
        if (MapRaids.IsNew(raid))
            MapRaids.InitRaid(raid);
        CheckInnerScreensForNewNotifications();
        SelectTab(InnerScreenType.InnerScreenEvent, false, null);
    }

    static string WhyNoRaid()
    {
        var level = LiveOps.inst?.raid?.minPlayerLevelEntry ?? UsualRaidLevel;
        if (PlayerManager.PlayerLevel < level)
            return Game.TEXT("ui_required_level").Replace("{LEVEL}", $"{level}");
        // When the server doesn't reply after the end of a raid, the old raid's data is still here.
        return LiveOps.inst?.raid is { timeSpan.TimeUntil.Ticks: > 0 } raid
            ? Game.TEXT("ui_raid_not_active").Replace("{RAIDNAME}", raid.Name)
            : Game.TEXT("ui_event_closed");
    }

    void CountDownToRaid()
    {
        var left = Math.Max(0, (int)(LiveOps.inst?.raid?.timeSpan.TimeUntil.TotalSeconds ?? 0));
        if (left == secondsToRaid)
            return;
        secondsToRaid = left;
        RaidTimeUntil_UILabel.Text = left > 0 ? TimeSpan.FromSeconds(left).ToCondensedHMSLeftString() : "";
        if (left == 0)
            CelebrateRaid(RaidTabIcon_UISprite);
    }

    void CelebrateRaid(UISprite icon)
    {
        Game.StartCR(TweenRoutines.Bulge(icon.Transform, new Vector3(1.3f, 1.3f, 1.3f), 0.4f));
        icon.Sparkle(2, 5, 0.05f);
        UI.ShowFireworkLine(icon, 12, 0, false);
        CheckInnerScreensForNewNotifications();
    }
}
