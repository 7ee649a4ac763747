namespace Emberway;

/// <summary>The player's best of all time and of one week, as the save keeps it.</summary>
public sealed class ScoreRecord
{
    public LeaderboardType type;
    public int defId;
    public ScoreEntry best = new();
    public ScoreEntry bestOfWeek = new();

    /// <summary>Counted from the first Monday of 1970.</summary>
    public int week;
}
