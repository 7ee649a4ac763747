namespace Emberway;

public class MinigameBonusRewardDef
{
    public RewardDef reward = new();
    public int weight;
}
