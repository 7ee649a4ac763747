namespace Emberway;

/// <summary>How far the present raid has come.</summary>
public static class MapRaids
{
    public static int currentFloor;

    /// <summary>None before the player's first run in this raid.</summary>
    public static RaidCompletion? CurrentCompletion => PlatformManager.saveData?.playerData.raidCompletion;

    /// <summary>Whole metres.</summary>
    public static int TotalDist => (int)(CurrentCompletion?.totalDist ?? 0);

    public static int BestDist => (int)(CurrentCompletion?.bestDist ?? 0);

    const float FetchDelay = 0.5f;

    static bool gaveStartingEnergy;

    /// <summary>Asks what goes on today. The hub does so whenever it opens.</summary>
    public static void FetchData() =>
        Game.DelayedFunction(() => OrvApiServer.SendRequest("player/fetchLiveOpsInst", new V3ServerCalls.FetchLiveOpsRequest(), Install, null), FetchDelay);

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

    [StaticReset]
    public static void ResetStatics() => (currentFloor, gaveStartingEnergy) = (0, false);

    /// <summary>Every floor's monsters are stronger than the last one's.</summary>
    public static int GetMonsterLevel()
    {
        if (Game.currentStartGameParams?.zone is not MapRaidDef || LiveOps.inst?.raid is not { } raid)
            return 1;
        var floors = currentFloor - 1;
        var steps = raid.difficultyStep > 0 ? MathF.Floor(floors / raid.difficultyStep) : 0;
        return (int)MathF.Round((raid.difficultyGrowth + raid.difficultyStepGrowth * steps) * floors + raid.difficultyBase);
    }
}
