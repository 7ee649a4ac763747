namespace Emberway;

public sealed class LeaderboardEntryData
{
    public int playerId;

    /// <summary>Of a dungeon, the milliseconds that it took.</summary>
    public int score;

    public int rank;

    /// <summary>At the update before; shown as an arrow.</summary>
    public int prevRank;

    public PlayerDisplayData displayData = new();

    /// <summary>The kind of fish; negative elsewhere.</summary>
    public int defId = -1;

    public string GetScoreString(LeaderboardType type) =>
        type switch
        {
            LeaderboardType.Dungeon => TimeSpan.FromMilliseconds(score).ToHMSTimeLeftString(),
            LeaderboardType.Minigame or LeaderboardType.Fishing or LeaderboardType.Distance => score.ToCommaString(),
            _ => $"{score}",
        };
}
