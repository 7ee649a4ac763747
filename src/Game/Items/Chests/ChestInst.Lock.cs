namespace Emberway;

/// <summary>Locked, unlocking or open, and what it costs not to wait.</summary>
public sealed partial class ChestInst
{
    /// <summary>A request to unlock some chest is on its way; there is one at a time.</summary>
    public static bool inUnlockingRequest;

    /// <summary>The same for opening.</summary>
    public static bool inOpeningRequest;

    public ChestState CurrentState
    {
        get
        {
            if (openedAfterUnixTime == -1)
                return ChestState.Locked;
            return ServerManager.CurrentUnixTime > openedAfterUnixTime ? ChestState.Unlocked : ChestState.Unlocking;
        }
    }

    public bool IsLocked => CurrentState == ChestState.Locked;

    public int UnlockTimeSeconds => ChestDef?.GetUnlockSeconds(level) ?? 0;

    int SecondsLeft => ServerManager.GetSecondsUntil(openedAfterUnixTime);

    public int SpeedUpUnlockingGemCost => GemsFor(SecondsLeft);

    /// <summary>The whole time, however much of it has passed.</summary>
    public int OpenImmediatelyGemCost => GemsFor(UnlockTimeSeconds);

    static int GemsFor(int seconds) => Math.Max(1, (int)MathF.Ceiling(DefManager.GetChestGemCostPerSecond() * seconds));
}
