namespace Emberway;

/// <summary>News of the raid, from the server.</summary>
public static partial class MapRaids
{
    const float FetchDelay = 0.5f;

    static bool gaveStartingEnergy;

    /// <summary>Asks what goes on today. The hub does so whenever it opens.</summary>
    public static void FetchData() =>
        Game.DelayedFunction(
            () =>
            {
                OfferDebt();
                OrvApiServer.SendRequest("player/fetchLiveOpsInst", new V3ServerCalls.FetchLiveOpsRequest(), Install, null);
            },
            FetchDelay
        );

    static void Install(string json)
    {
        // What comes during a run comes again with the next visit to the hub.
        if (V3ServerCalls.Read<V3ServerCalls.FetchLiveOpsResponse>(json) is not { success: true, liveOpsInstance: { } today } || !Game.IsInHub)
            return;
        LiveOps.SetLiveOpsInstance(today);
        if (Game.FIRST_SESSION && !gaveStartingEnergy && today.globalSettings is { } settings)
        {
            gaveStartingEnergy = true;
            PlayerManager.ModifyEnergy(settings.newPlayerEnergyAmount - PlayerManager.Energy, true);
        }
        ScreenGame.TryShowingRaidPopup();
    }

    /// <summary>The raid that the player was looking at is over: asks for the one after it.</summary>
    public static void FetchLatestRaid() =>
        OrvApiServer.SendRequest("player/fetchLatestRaid", new V3ServerCalls.FetchLatestRaidRequest(), InstallLatestRaid, null);

    static void InstallLatestRaid(string json)
    {
        if (
            V3ServerCalls.Read<V3ServerCalls.FetchLatestRaidResponse>(json) is not { success: true, raid: { } latest }
            || LiveOps.inst is not { } known
            || !Game.IsInHub
        )
            return;
        LiveOps.SetLiveOpsInstance(known.With(latest));
        ScreenGame.TryShowingRaidPopup();
    }
}
