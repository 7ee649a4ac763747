namespace Emberway;

/// <summary>How far the player has come in an event that pays with chests for the way.</summary>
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
