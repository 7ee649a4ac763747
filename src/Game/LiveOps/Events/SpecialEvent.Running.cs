namespace Emberway;

public sealed partial class SpecialEvent
{
    /// <summary>The event that runs with the present raid, or none.</summary>
    public static SpecialEvent? Instance => PlatformManager.saveData?.playerData.liveOpsInst?.raid?.specialEvent.FirstOrDefault();
}
