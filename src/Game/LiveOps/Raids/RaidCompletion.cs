namespace Emberway;

/// <summary>The player's progress in the current raid. A different start time means another raid.</summary>
public sealed class RaidCompletion
{
    public static RaidCompletion? Instance => PlatformManager.saveData?.playerData.raidCompletion;

    public bool basic_raid;
    public string start = "";
    public int raidDefId;
    public List<int> rewardedIds = [];
    public List<int> pendingBestRewards = [];
    public List<int> pendingTotalRewards = [];
    public float totalDist;
    public float bestDist;
    public float shownTotalDist;
    public float shownBestDist;
    public int entryCount;
    public bool sentUniquePlayMetric;
    public int currentAdWatchSkips;
    public SpecialEventCompletion? specialEvent;
}
