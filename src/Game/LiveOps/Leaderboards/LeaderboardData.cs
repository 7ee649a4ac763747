namespace Emberway;

/// <summary>A ranking for a minigame, a dungeon, a pond or the road, of all time or of this week.</summary>
public sealed class LeaderboardData
{
    public LeaderboardType type;
    public int defId;
    public LeaderboardTimeframe timeframe;
    public int lastUpdateTimeUnix = -1;
    public int maxEntries;
    public LeaderboardEntryData[] entries = [];
}
