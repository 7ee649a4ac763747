/*
 * Answers a leaderboard request with at most one entry, the best result that Leaderboards holds
 * for the type, definition and timeframe. The entry carries the player's id and current class, and
 * its rank is always 1. Without a result, the request still succeeds, but the entries and the
 * update time are left as they were created.
 */
namespace Emberway;

/// <summary>Leaderboards. Without other players, the player competes with their own earlier results.</summary>
public sealed partial class LocalGateway
{
    static GetLeaderboardResponse Rank(GetLeaderboardRequest request)
    {
        var best = Leaderboards.GetBest(request.type, request.defId, request.timeframe);
        var data = new LeaderboardData
        {
            type = request.type,
            defId = request.defId,
            timeframe = request.timeframe,
            maxEntries = 1,
        };
        if (best is not null)
        {
            data.lastUpdateTimeUnix = best.reachedAtUnix;
            data.entries =
            [
                new LeaderboardEntryData
                {
                    playerId = PlatformManager.saveData!.playerData.playerId,
                    score = best.score,
                    rank = 1,
                    prevRank = 1,
                    displayData = PlayerManager.GetDisplayDataFromClass(PlayerManager.CurrentCharacterClass),
                    defId = best.thingDefId,
                },
            ];
        }
        return new() { success = true, leaderboardData = data };
    }
}
