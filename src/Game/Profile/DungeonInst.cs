using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>The player's record of a dungeon. Having one means having discovered it.</summary>
public sealed partial class DungeonInst
{
    public int dungeonDefId;
    public int playTimes;
    public int completedTimes;
    public int attempts;
    public int rank;
    public int prevRank;
    public long fastestTimeMiliseconds;

    [JsonIgnore] public bool hasBetterLocalScore;
    [JsonIgnore] public bool isNew;
}
