namespace Emberway;

public partial class MinigameDataFile : BaseDataFile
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
}
