namespace Emberway;

public static partial class MapRaids
{
    /// <summary>None before the player's first run in this raid.</summary>
    public static RaidCompletion? CurrentCompletion => PlatformManager.saveData?.playerData.raidCompletion;

    /// <summary>Whole metres.</summary>
    public static int TotalDist => (int)(CurrentCompletion?.totalDist ?? 0);

    public static int BestDist => (int)(CurrentCompletion?.bestDist ?? 0);
}
