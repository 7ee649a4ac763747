namespace Emberway;

/// <summary>What the game asks of the place where it runs.</summary>
public interface IPlatform
{
    PlatformType GetPlatformType();

    void InitializePlatform();

    /// <summary>The page on which the other games of its makers stand.</summary>
    void ShowMoreGames();

    /// <summary>The page from which the game came, and comes anew.</summary>
    void ShowGamePage();

    void ShowRateUs();

    void PostDistanceRanScore(int distanceRan);

    /// <summary>Where the player's files lie; -1 when nobody can tell.</summary>
    long GetAvailableDiskSpaceInBytes();
}
