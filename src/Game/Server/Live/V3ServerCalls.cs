namespace Emberway;

/// <summary>The calls to the live server. None of them holds the game up, and none waits for ever.</summary>
public static partial class V3ServerCalls
{
    /// <summary>Longer than the client's own patience, since others may stand in the queue before it.</summary>
    const float LongestWait = 60;

    /// <summary>Registering and the day's data don't run side by side.</summary>
    static bool isCalling;

    /// <summary>Registers a new player.</summary>
    public static IEnumerator GetPlayerCodeCR()
    {
        if (isCalling || PlatformManager.saveData is null)
            yield break;
        isCalling = true;
        var answered = false;
        OrvApiServer.SendRequest("game/fetchPlayerCode", new GetPlayerCodeRequest { platform = Platform, gold = PlayerManager.Gold, gems = PlayerManager.Gems }, json =>
        {
            answered = true;
            Register(Read<GetPlayerCodeResponse>(json));
        }, _ => answered = true);
        yield return OrTooLate(() => answered);
        isCalling = false;
    }

    static void Register(GetPlayerCodeResponse reply)
    {
        if (!reply.success || PlatformManager.saveData?.playerData is not { } player)
            return;
        (player.playerCode, player.authToken) = (reply.playerCode, reply.authToken);
        OrvApiServer.SetPlayerCodeAndToken(reply.playerCode, reply.authToken);
        PlayerManager.SavePlayerData(false);
        OrvMetrics.SendInPlayerDump();
        OrvMetrics.SendInDump();
    }

    /// <summary>Asks for what is on offer today.</summary>
    public static IEnumerator LoadServerGameDataCR()
    {
        if (isCalling || PlatformManager.saveData is not { finishedTutorial: true, playerData: { playerCode: not "", authToken: not "" } })
            yield break;
        isCalling = true;
        FetchGameDataResponse? reply = null;
        var answered = false;
        OrvApiServer.SendRequest("player/fetchGameData", new FetchGameDataRequest { gold = PlayerManager.Gold, gems = PlayerManager.Gems, energy = PlayerManager.Energy }, json =>
        {
            answered = true;
            reply = Read<FetchGameDataResponse>(json);
        }, _ => answered = true);
        yield return OrTooLate(() => answered);
        isCalling = false;
        if (reply is { success: true })
            Take(reply);
    }

    static void Take(FetchGameDataResponse reply)
    {
        DefManager.OverwriteIAPShopData(reply.iapShopDataFile);
        if (reply.liveOpsInstance is { } today)
        {
            LiveOps.SetLiveOpsInstance(today);
            today.globalSettings?.Apply();
        }
        ProcessSupportGifts([.. reply.supportGifts]);
    }

    /// <summary>The server may have had something else to say, or nothing at all.</summary>
    static IEnumerator OrTooLate(Func<bool> answered)
    {
        var end = Clock.RealTime + LongestWait;
        yield return Wait.Until(() => answered() || Clock.RealTime > end);
    }

    static string Platform => PlatformManager.GetPlatformType().ToString();

    /// <summary>An answer that is no such record counts as a refusal.</summary>
    static T Read<T>(string json) where T : BaseServerResponse_V3, new()
    {
        try
        {
            return Json.Read<T>(json, typeof(T).Name);
        }
        catch (ContentException fault)
        {
            Log.Error("The server's answer can't be read", fault);
            return new T();
        }
    }

    public static void Reset() => isCalling = false;
}
