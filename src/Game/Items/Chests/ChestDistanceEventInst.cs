namespace Emberway;

/// <summary>The player's progress in an event that gives chests for distance.</summary>
public sealed class ChestDistanceEventInst
{
    public int eventId;

    /// <summary>Index of the next reward.</summary>
    public int level;

    public float progress;
    public int endTimeUnix;

    ChestDistanceEventDef? def;

    public ChestDistanceEventDef? Def => def ??= DefManager.GetChestDistanceEventDef(eventId);

    public bool Maxed => Def is { } rewards && level == rewards.distanceRewards.Length;

    public ChestDistanceRewardDef? CurrentReward => Def?.distanceRewards.ElementAtOrDefault(level);
}
