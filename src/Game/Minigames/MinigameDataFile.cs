namespace Emberway;

public class MinigameDataFile : BaseDataFile
{
    public MinigameDef[] minigames = [];
    public ChooseChestMinigameDef[] chooseChestDefs = [];
    public MinigameBonusRewardDef[] bonusRewards = [];
    public int bonusPlayAmount;
    public int bonusRewardAmount;
    public float gemCostPerSecond = 1;
    public int gemChargeCost = 10;
    public bool useTimeScalingCost;
    public int cooldownTimeMinutes;
    public int maxFreeCharges;
    public int prizeResetTimeHours;

    Dictionary<int, MinigameDef>? minigamesById;

    public MinigameDef? GetDefById(int defId)
    {
        minigamesById ??= minigames.FirstBy(minigame => minigame.id);
        if (minigamesById.TryGetValue(defId, out var minigame))
            return minigame;
        Log.Error($"Tried to retrieve MinigameDef Id:{defId} which did not exist");
        return null;
    }
}
