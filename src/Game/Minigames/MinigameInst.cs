using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>The player's record of a minigame. Having one means having discovered it.</summary>
public sealed class MinigameInst
{
    public int minigameDefId;
    public int highestScore;
    public int curRank;
    public int prevRank;

    /// <summary>Prizes by score that were won since they last came back.</summary>
    public int[] claimedPrizeIds = [];

    [JsonIgnore]
    public List<OneTimePrizeInst> claimedOneTimePrizes = [];

    [JsonIgnore]
    public List<MinigamePrizeDef> unClaimedOneTimePrizes = [];

    /// <summary>The ranking doesn't know the best score yet.</summary>
    [JsonIgnore]
    public bool betterLocalScore;

    [JsonIgnore]
    public bool isNew;

    public MinigameInst Init()
    {
        isNew |= Game.localDataInstance.CheckForNotification(minigameDefId, NotificationType.Minigame);
        claimedOneTimePrizes = PlayerManager.minigameData.oneTimePrizeInsts.FindAll(prize => prize.minigameDefId == minigameDefId);
        unClaimedOneTimePrizes = [.. Array.Find(DefManager.miniGameDataFile.minigames, minigame => minigame.id == minigameDefId)?.oneTimePrizes ?? []];
        foreach (var claimed in claimedOneTimePrizes)
        {
            if (unClaimedOneTimePrizes.Find(prize => prize.id == claimed.prizeId) is { } won)
                unClaimedOneTimePrizes.Remove(won);
        }
        return this;
    }

    /// <summary>The score itself is in the record already, with its prizes: see <see cref="MinigameData.RecordScore"/>.</summary>
    public void UpdateWithNewScore(int newScore) => Init();
}
