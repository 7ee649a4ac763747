namespace Emberway;

/// <summary>The definitions of all minigames, and the price of a game.</summary>
public class MinigameDataFile : BaseDataFile
{
    public MinigameDef[] minigames = [];
    public ChooseChestMinigameDef[] chooseChestDefs = [];
    public MinigameBonusRewardDef[] bonusRewards = [];
    public int bonusPlayAmount;
    public int bonusRewardAmount;
    public float gemCostPerSecond = 1;
    public int gemChargeCost = 10;

    /// <summary>The price depends on the seconds until the next free game.</summary>
    public bool useTimeScalingCost;
    public int cooldownTimeMinutes;
    public int maxFreeCharges;

    /// <summary>Hours until prizes can be won again.</summary>
    public int prizeResetTimeHours;

    Dictionary<int, MinigameDef>? minigamesById;

    /// <summary>The price in gems for playing before the next free game.</summary>
    public int GemCost =>
        useTimeScalingCost
            ? Math.Max(1, (int)MathF.Ceiling(gemCostPerSecond * ServerManager.GetSecondsUntil(PlayerManager.minigameData.freePlayTimestampUnix)))
            : gemChargeCost;

    public MinigameDef? GetDefById(int defId)
    {
        minigamesById ??= minigames.FirstBy(minigame => minigame.id);
        if (minigamesById.TryGetValue(defId, out var minigame))
            return minigame;
        Log.Error($"Tried to retrieve MinigameDef Id:{defId} which did not exist");
        return null;
    }

    /// <summary>For the definition editor: sorts minigames by id and prizes by score.</summary>
    public override void ProcessDataForDefEditor()
    {
        minigames = [.. minigames.OrderBy(minigame => minigame.id)];
        foreach (var minigame in minigames)
        {
            minigame.oneTimePrizes = [.. minigame.oneTimePrizes.OrderBy(prize => prize.score)];
            minigame.prizes = [.. minigame.prizes.OrderBy(prize => prize.score)];
        }
    }
}
