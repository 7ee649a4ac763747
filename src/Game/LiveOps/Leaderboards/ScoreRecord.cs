namespace Emberway;

/// <summary>The player's best results of all time and of one week, as they are saved.</summary>
public sealed class ScoreRecord
{
    public LeaderboardType type;
    public int defId;
    public ScoreEntry best = new();
    public ScoreEntry bestOfWeek = new();

    /// <summary>The number of weeks since the first Monday of 1970.</summary>
    public int week;
}
