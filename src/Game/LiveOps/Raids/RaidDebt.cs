namespace Emberway;

/// <summary>Unpaid rewards from raids that have ended.</summary>
public sealed class RaidDebt
{
    /// <summary>The gold for the remaining event currency.</summary>
    public int gold;

    public List<RaidReward> rewards = [];
}
