namespace Emberway;

/// <summary>The store of the player's own results. The end of a round posts its score; the ranking window shows the best ones.</summary>
public static class Leaderboards
{
    const int SecondsAWeek = 7 * 86400;

    /// <summary>1970 began on a Thursday.</summary>
    const int FirstMonday = 4 * 86400;

    static List<ScoreRecord> Records => PlatformManager.saveData!.playerData.localServer.scores;

    static int ThisWeek => (ServerManager.CurrentUnixTime - FirstMonday) / SecondsAWeek;

    /// <summary>Kept with the next save of the profile.</summary>
    /// <param name="defId">Of the minigame, dungeon or pond; -1 for the road.</param>
    /// <param name="score">Of a dungeon, the milliseconds that it took: less is better there.</param>
    /// <param name="thingDefId">The fish that was caught.</param>
    public static void Post(LeaderboardType type, int defId, int score, int thingDefId = -1)
    {
        if (score <= 0)
            return;
        var entry = new ScoreEntry
        {
            score = score,
            reachedAtUnix = ServerManager.CurrentUnixTime,
            thingDefId = thingDefId,
        };
        if (Find(type, defId) is not { } record)
        {
            Records.Add(
                new ScoreRecord
                {
                    type = type,
                    defId = defId,
                    best = entry,
                    bestOfWeek = entry,
                    week = ThisWeek,
                }
            );
            return;
        }
        if (IsBetter(type, entry, record.best))
            record.best = entry;
        if (record.week != ThisWeek || IsBetter(type, entry, record.bestOfWeek))
            (record.bestOfWeek, record.week) = (entry, ThisWeek);
    }

    static bool IsBetter(LeaderboardType type, ScoreEntry one, ScoreEntry other) =>
        type == LeaderboardType.Dungeon ? one.score < other.score : one.score > other.score;

    static ScoreRecord? Find(LeaderboardType type, int defId) => Records.Find(record => record.type == type && record.defId == defId);

    /// <summary>None while nothing was posted there, or not in this week.</summary>
    public static ScoreEntry? GetBest(LeaderboardType type, int defId, LeaderboardTimeframe timeframe) =>
        Find(type, defId) is not { } record ? null
        : timeframe == LeaderboardTimeframe.Overall ? record.best
        : record.week == ThisWeek ? record.bestOfWeek
        : null;
}
