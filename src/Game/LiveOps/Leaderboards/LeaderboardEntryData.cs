namespace Emberway;

public sealed class LeaderboardEntryData
{
    public int playerId;

    /// <summary>The score; for dungeons the time in milliseconds.</summary>
    public int score;

    public int rank;

    /// <summary>The rank at the previous update; the difference is shown as an arrow.</summary>
    public int prevRank;

    public PlayerDisplayData displayData = new();

    /// <summary>The type of fish; negative for other rankings.</summary>
    public int defId = -1;

    public string GetScoreString(LeaderboardType type) =>
        type switch
        {
            LeaderboardType.Dungeon => TimeSpan.FromMilliseconds(score).ToHMSTimeLeftString(),
            _ => score.ToCommaString(),
        };
}
