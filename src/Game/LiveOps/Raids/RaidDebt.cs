namespace Emberway;

/// <summary>What raids that are over still owe the player.</summary>
public sealed class RaidDebt
{
    /// <summary>For the events' currency that was left.</summary>
    public int gold;

    public List<RaidReward> rewards = [];
}
