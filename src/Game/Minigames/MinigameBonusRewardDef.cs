namespace Emberway;

public partial class MinigameBonusRewardDef
{
    public RewardDef reward = new();
    public int weight;
}
