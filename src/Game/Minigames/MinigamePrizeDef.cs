namespace Emberway;

public class MinigamePrizeDef
{
    public int id;
    public RewardDef reward = new();
    public int score;
}
