using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>The player's record of a dungeon. It exists only for discovered dungeons.</summary>
public sealed class DungeonInst
{
    public int dungeonDefId;
    public int playTimes;
    public int completedTimes;
    public int attempts;
    public int rank;
    public int prevRank;

    /// <summary>0 when there is no time yet.</summary>
    public long fastestTimeMiliseconds;

    [JsonIgnore]
    public bool hasBetterLocalScore;
    public bool isNew;

    public void Init() => isNew |= Game.localDataInstance.CheckForNotification(dungeonDefId, NotificationType.Dungeon);
}
