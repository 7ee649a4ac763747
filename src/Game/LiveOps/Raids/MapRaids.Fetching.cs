namespace Emberway;

public static partial class MapRaids
{
    const float FetchDelay = 0.5f;

    static bool gaveStartingEnergy;

    /// <summary>Asks what goes on today. The hub does so whenever it opens.</summary>
    public static void FetchData() => Game.DelayedFunction(() => OrvApiServer.SendRequest("player/fetchLiveOpsInst", new V3ServerCalls.FetchLiveOpsRequest(), Install, null), FetchDelay);

    static void Install(string json)
    {
        if (Json.Read<V3ServerCalls.FetchLiveOpsResponse>(json, nameof(LiveOps)) is not { success: true, liveOpsInstance: { } today })
            return;
        LiveOps.SetLiveOpsInstance(today);
        if (!Game.FIRST_SESSION || gaveStartingEnergy || today.globalSettings is not { } settings)
            return;
        gaveStartingEnergy = true;
        PlayerManager.ModifyEnergy(settings.newPlayerEnergyAmount - PlayerManager.Energy, true);
    }

    public static void Forget() => (currentFloor, gaveStartingEnergy) = (0, false);
}
