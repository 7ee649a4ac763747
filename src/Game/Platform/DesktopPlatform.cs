namespace Emberway;

/// <summary>The desktop platform. There is no store, no rating page and no shared leaderboard for distances.</summary>
public sealed class DesktopPlatform : IPlatform
{
    public PlatformType GetPlatformType() => PlatformType.Desktop;

    public void InitializePlatform() { }

    public void ShowMoreGames()
    {
        if (!WebLinks.Open(Game.Def.gamesPage))
            ShowGamePage();
    }

    public void ShowGamePage() => UI.Tell("ui_platform_no_page_title", "ui_platform_no_page_body");

    public void ShowRateUs()
    {
        if (!WebLinks.Open(Game.Def.ratingPage))
            UI.Tell("ui_platform_no_rating_title", "ui_platform_no_rating_body");
    }

    /// <summary>The leaderboard of the distances that were run.</summary>
    static string LeaderboardId => $"{LeaderboardType.Distance}";

    public void PostDistanceRanScore(int distanceRan) => OrvSOCIAL.SubmitLeaderboardScore(distanceRan, LeaderboardId, null);

    public static void ShowLeaderboard() => OrvSOCIAL.ShowLeaderboardUI(LeaderboardId);

    /// <param name="normalizedProgress">From 0 to 1.</param>
    public static void SubmitAchProgress(string achId, float normalizedProgress)
    {
        if (achId != "")
            OrvSOCIAL.ReportAchievementProgress(achId, normalizedProgress * 100, null);
    }

    public long GetAvailableDiskSpaceInBytes()
    {
        try
        {
            return new DriveInfo(Game.GetSaveLocation()).AvailableFreeSpace;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentException)
        {
            return -1;
        }
    }
}
