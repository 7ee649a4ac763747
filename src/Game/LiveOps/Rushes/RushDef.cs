using System.Globalization;

namespace Emberway;

/// <summary>A race in its own area, which is open on certain days.</summary>
public class RushDef
{
    /// <summary>Also the id of the rush's area.</summary>
    public RushId rushId;

    /// <summary>The time from which the rush is announced. For a weekly rush it must be in the same week, from Sunday to Saturday.</summary>
    public string previewTime = "";

    public ServerTimeSpan timeSpan = new();
    public RushRewardGear[] rushRewardGear = [];

    /// <summary>The number of hero levels per tier, and of monster levels that each tier adds.</summary>
    public int tierMultiple = 10;

    public int bundleId = -1;

    /// <summary>Minutes from the end of a run to the next free one.</summary>
    public int minuteCooldown = 30;

    /// <summary>The hero's tier at the start of the run.</summary>
    [System.Text.Json.Serialization.JsonIgnore]
    public int startingPlayerTier;

    public string Name => AreasExtensions.Name((int)rushId);

    public string Hint => Game.TEXT($"area_hint_{(int)rushId}");

    public string Desc => Game.TEXT($"area_desc_{(int)rushId}");

    public string Icon => $"area_icon_{(int)rushId}";

    public string LargeIcon => $"area_icon_large_{(int)rushId}";

    public MapAreaDef? Area => Map.CurrentMap?.GetMapArea((int)rushId);

    public MapNodeDef? StartNode => Area is { } area ? Map.CurrentMap!.GetFirstNodeOfArea(area) : null;

    int LevelsATier => Math.Max(1, tierMultiple);

    public int MaxTier => DefManager.MaxLevel / LevelsATier;

    public int CurrentPlayerTier => PlayerManager.PlayerLevel / LevelsATier;

    public int CurrentRushLevel => LevelsATier * (CurrentPlayerTier + 1);

    /// <summary>Only gear that the player will soon be able to use is given.</summary>
    public bool IsHighEnoughFor(GearDef gear) => gear.requiredLevel <= CurrentRushLevel;

    public static string CurrentRushLevelString => Game.TEXT("raid_level");

    public void ModifyMonsterLevel(ref int level) => level += LevelsATier * startingPlayerTier;

    /// <summary>An invalid date becomes the earliest possible one, so that the rush is announced as soon as the previous one has ended.</summary>
    public DateTime previewDateTime
    {
        get
        {
            if (!DateTime.TryParse(previewTime, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var date))
                return DateTime.MinValue;
            var now = ServerManager.CurrentDateTime;
            return timeSpan.isWeekly ? now.Date.AddDays(date.DayOfWeek - now.DayOfWeek) + date.TimeOfDay
                : timeSpan.isMonthly ? now.Date.AddDays(Math.Min(date.Day, DateTime.DaysInMonth(now.Year, now.Month)) - now.Day) + date.TimeOfDay
                : date;
        }
    }

    public bool CanPreview => !timeSpan.IsActive && ServerManager.CurrentDateTime is var now && previewDateTime < now && now < timeSpan.StartDateTime;

    public TimeSpan GetPreviewTimeLeft() => CanPreview ? TimeSpan.FromSeconds(Math.Floor(timeSpan.TimeUntil.TotalSeconds)) : TimeSpan.Zero;
}
