namespace Emberway;

/// <summary>The player's minigames: what was discovered and won, and when the next play is free.</summary>
public sealed partial class MinigameData
{
    public int bonusPlayCount;
    public int prizeResetTimestampUnix;
    public int freePlayTimestampUnix;
    public int freePlayCharges;
    public MinigameInst[] minigameInsts = [];
    public List<OneTimePrizeInst> oneTimePrizeInsts = [];
}
