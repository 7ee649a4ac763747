using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>The player's progress in a minigame. It only exists for minigames that the player has discovered.</summary>
public sealed class MinigameInst
{
    public int minigameDefId;
    public int highestScore;
    public int curRank;
    public int prevRank;

    /// <summary>The prizes for scores that were won in the current period.</summary>
    public int[] claimedPrizeIds = [];

    [JsonIgnore]
    public List<OneTimePrizeInst> claimedOneTimePrizes = [];

    [JsonIgnore]
    public List<MinigamePrizeDef> unClaimedOneTimePrizes = [];

    /// <summary>The best score hasn't been sent to the ranking yet.</summary>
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

    /// <summary>The score and its prizes have already been stored by <see cref="MinigameData.RecordScore"/>.</summary>
    public void UpdateWithNewScore(int newScore) => Init();
}
