namespace Emberway;

public sealed partial class LiveOps
{
    /// <summary>The present record; none before the server has first answered.</summary>
    public static LiveOps? inst => PlatformManager.saveData?.playerData.liveOpsInst;

    public static bool RaidActive => inst?.raid is { timeSpan.IsActive: true };

    /// <summary>The last entry that is running and says anything wins; 0 when none does.</summary>
    public static float GetTimedSetting(Func<TimedSettings, float> kind) =>
        inst?.timedSettings?.FindLast(entry => entry.enabled && entry.timeSpan.IsActive && kind(entry) > 0) is { } found ? kind(found) : 0;
}
