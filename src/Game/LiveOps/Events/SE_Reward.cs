namespace Emberway;

/// <summary>One thing in the event shop.</summary>
public sealed class SE_Reward
{
    public int cost;
    public int stock;
    public RewardDef reward = new();
    public int index;
}
