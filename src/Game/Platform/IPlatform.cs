namespace Emberway;

/// <summary>The functions that depend on the platform.</summary>
public interface IPlatform
{
    PlatformType GetPlatformType();

    void InitializePlatform();

    /// <summary>Opens the page with the developers' other games.</summary>
    void ShowMoreGames();

    /// <summary>Opens the game's own page, which also offers updates.</summary>
    void ShowGamePage();

    void ShowRateUs();

    void PostDistanceRanScore(int distanceRan);

    /// <summary>The free space where the save files are stored; -1 when it is unknown.</summary>
    long GetAvailableDiskSpaceInBytes();
}
