using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>The player's record of a minigame. Having one means having discovered it.</summary>
public sealed class MinigameInst
{
    public int minigameDefId;
    public int highestScore;
    public int curRank;
    public int prevRank;
    public int[] claimedPrizeIds = [];

    [JsonIgnore]
    public bool betterLocalScore;

    [JsonIgnore]
    public bool isNew;

    public MinigameInst Init()
    {
        isNew |= Game.localDataInstance.CheckForNotification(minigameDefId, NotificationType.Minigame);
        return this;
    }
}
