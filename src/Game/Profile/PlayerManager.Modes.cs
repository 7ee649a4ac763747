namespace Emberway;

/// <summary>Dungeons and minigames: discovering them, and the start and end of a play.</summary>
public static partial class PlayerManager
{
    const int PlentyOfPlays = 9999;

    public static void DiscoverDungeon(DungeonId id, Action<bool>? successCallback)
    {
        if (!dungeonData.HasDiscoveredDungeon((int)id))
            dungeonData.AddDungeonInst(new DungeonInst { dungeonDefId = (int)id, isNew = true });
        successCallback?.Invoke(true);
    }

    public static void StartDungeon(DungeonId id, bool foundNaturally, Action<bool>? successCallback)
    {
        var discovered = dungeonData.HasDiscoveredDungeon((int)id);
        if (discovered)
            dungeonData.freePlayTimestampUnix = 0;
        successCallback?.Invoke(discovered);
    }

    public static void DiscoverMinigame(int miniGameId, Action<bool>? successCallback)
    {
        if (!minigameData.HasDiscoveredMinigame(miniGameId))
        {
            minigameData.AddMinigameInst(new MinigameInst { minigameDefId = miniGameId }.Init());
            minigameData.GetInst(miniGameId)!.isNew = true;
            minigameData.freePlayCharges = PlentyOfPlays;
        }
        successCallback?.Invoke(true);
    }

    /// <summary>Blocks the hero's input; whoever is told that nothing started gives it back.</summary>
    public static void StartMinigame(int miniGameId, Action<bool>? successCallback, bool paid, int amountSpent)
    {
        Game.playerCanUseInput = false;
        var discovered = minigameData.HasDiscoveredMinigame(miniGameId);
        if (discovered)
        {
            minigameData.freePlayTimestampUnix = 0;
            minigameData.bonusPlayCount = minigameData.freePlayCharges = PlentyOfPlays;
        }
        successCallback?.Invoke(discovered);
    }

    public static void EndMinigame(int miniGameId, int score, Action<bool> successCallback) => successCallback(true);

    /// <summary>An entry for each platform counts, whatever its flag says.</summary>
    public static bool FollowedAllSocialMedia() =>
        Enum.GetValues<SocialMediaPlatform>().All(platform => socialMediaData.Any(entry => entry.platform == platform));
}
