namespace Emberway;

public partial class MinigamePrizeDef
{
    public int id;
    public RewardDef reward = new();
    public int score;
}
