namespace Emberway;

/// <summary>Puts the static things of this folder back to their beginning, for a new start in one process.</summary>
public static class ProfileState
{
    public static void Reset()
    {
        PlayerManager.Reset();
        PlayerStatManager.Reset();
        PlayerNotices.Reset();
        SeenFlags.Reset();
        UnbiasedTimeServer.Reset();
        ServerManager.ForgetRequests();
        OrvApiServer.Reset();
        V3ServerCalls.Reset();
        OrvCLOUD.Reset();
        PlatformManager.Reset();
        Game.gameSettings = new GameSettingsData();
        Game.localDataInstance = new LocalData();
        Game.currentStats = null;
        Game.playerCanUseInput = true;
        Game.FIRST_SESSION = false;
        Game.UseSaveLocation(null);
    }
}
