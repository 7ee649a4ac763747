/*
 * Passes leaderboard entries from the server on to the data they belong to.
 * RequestOverallLeaderboardRank finds the player's own entry in the reply and hands it to
 * UpdateOverallLeaderboardRank, which picks the minigame, dungeon, fishing or distance data by
 * type. The callback runs last, so it sees the updated state.
 */
namespace Emberway;

/// <summary>The player's latest known ranks on the leaderboards.</summary>
public static partial class PlayerManager
{
    public static int distanceRank;
    public static int prevDistanceRank;

    /// <summary>Requests the player's own rank, which is unknown after a new best result.</summary>
    public static void RequestOverallLeaderboardRank(LeaderboardType type, int defId, Action onUpdated) =>
        ServerManager.SendRequest(
            new GetLeaderboardRequest
            {
                function = "LeaderboardService.GetLeaderboard",
                type = type,
                defId = defId,
                timeframe = LeaderboardTimeframe.Overall,
            },
            json =>
            {
                // After a failed reply, or one without the player's entry, the old ranks stay and
                // onUpdated isn't called.
                if (!ServerManager.GetResponseOfType(json, out GetLeaderboardResponse reply) || reply is not { success: true, leaderboardData: { } data })
                    return;
                if (Array.Find(data.entries, entry => entry.playerId == PlatformManager.saveData!.playerData.playerId) is not { } own)
                    return;
                UpdateOverallLeaderboardRank(type, defId, own);
                onUpdated();
            }
        );

    public static void UpdateOverallLeaderboardRank(LeaderboardType type, int defId, LeaderboardEntryData entry)
    {
        switch (type)
        {
            case LeaderboardType.Minigame:
                minigameData.UpdateOverallLeaderboardRank(defId, entry);
                break;
            // An id without a dungeon instance matches no case, so its entry is ignored.
            case LeaderboardType.Dungeon when dungeonData.GetInst(defId) is { } dungeon:
                (dungeon.rank, dungeon.prevRank) = (entry.rank, entry.prevRank);
                // This can clear the flag but never set it: with a local best of 5200, an entry of
                // 5200 clears it, and one of 5000 leaves it as it was.
                dungeon.hasBetterLocalScore &= dungeon.fastestTimeMiliseconds != entry.score;
                break;
            // A negative id means all nooks at once.
            case LeaderboardType.Fishing when defId < 0:
                FishingManager.anglerData.UpdateOverallLeaderboardRankForAll(entry);
                break;
            case LeaderboardType.Fishing:
                FishingManager.anglerData.UpdateOverallLeaderboardRankForNook(defId, entry);
                break;
            case LeaderboardType.Distance:
                UpdateDistanceLeaderboardRank(entry);
                break;
        }
    }

    public static void UpdateDistanceLeaderboardRank(LeaderboardEntryData entry)
    {
        (distanceRank, prevDistanceRank) = (entry.rank, entry.prevRank);
        betterLocalDistance &= furthestDistance != entry.score;
    }

    /// <summary>
    /// Reset clears furthestDistance and betterLocalDistance.
    /// </summary>
    [StaticReset]
    internal static void ResetRanks() => distanceRank = prevDistanceRank = 0;
}
