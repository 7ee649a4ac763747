namespace Emberway;

/// <summary>Stores the player's own results. Each round posts its score at the end, and the ranking window shows the best ones.</summary>
public static class Leaderboards
{
    const int SecondsAWeek = 7 * 86400;

    /// <summary>The first Monday of 1970 in seconds; the year began on a Thursday.</summary>
    const int FirstMonday = 4 * 86400;

    static List<ScoreRecord> Records => PlatformManager.saveData!.playerData.localServer.scores;

    static int ThisWeek => (ServerManager.CurrentUnixTime - FirstMonday) / SecondsAWeek;

    /// <summary>Stored with the next save of the profile.</summary>
    /// <param name="defId">The id of the minigame, dungeon or pond; -1 for the road.</param>
    /// <param name="score">For dungeons the time in milliseconds, so that a lower score is better.</param>
    /// <param name="thingDefId">The type of fish.</param>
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

    /// <summary>Null when there is no score, or none from this week.</summary>
    public static ScoreEntry? GetBest(LeaderboardType type, int defId, LeaderboardTimeframe timeframe) =>
        Find(type, defId) is not { } record ? null
        : timeframe == LeaderboardTimeframe.Overall ? record.best
        : record.week == ThisWeek ? record.bestOfWeek
        : null;
}
