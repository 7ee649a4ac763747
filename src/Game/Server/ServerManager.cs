namespace Emberway;

/// <summary>
/// Sends requests to the gateway and provides the game's time in whole seconds since 1970. The time comes from a time server once one has answered,
/// and from the device before that.
/// </summary>
public static class ServerManager
{
    public static int CurrentUnixTime => Seconds(CurrentDateTime - DateTime.UnixEpoch);

    public static DateTime CurrentDateTime => UnbiasedTimeServer.IsValid ? UnbiasedTimeServer.Instance.NowUTC : Clock.UtcNow;

    public static bool StartAndEndWithinCurrentTime(DateTime start, DateTime end)
    {
        var now = CurrentUnixTime;
        return GetTimeLeftUnix(start) < now && GetTimeLeftUnix(end) > now;
    }

    public static TimeSpan GetTimeSpanLeft(DateTime end) => GetTimeSpanUntil(GetTimeLeftUnix(end));

    /// <summary>Negative when the moment has passed.</summary>
    public static TimeSpan GetTimeSpanUntil(int unixTimestamp) => TimeSpan.FromSeconds((long)unixTimestamp - CurrentUnixTime);

    public static TimeSpan GetTimeSpanUntil(DateTime start) => start - CurrentDateTime;

    /// <summary>The end itself as a Unix time, not the time left; for records that store whole seconds.</summary>
    public static int GetTimeLeftUnix(DateTime end) => Seconds(end - DateTime.UnixEpoch);

    public static int GetSecondsUntil(int unixTimestamp) => unixTimestamp - CurrentUnixTime;

    /// <summary>Small corrections of the clock are normal and are tolerated.</summary>
    const int ToleratedSeconds = 100;

    /// <summary>True when a period of at most that many minutes is over. An end further in the future was saved while the clock was wrong.</summary>
    public static bool IsOver(int end, int minutes) => end <= CurrentUnixTime || end > CurrentUnixTime + Math.Max(1, minutes) * 60L + ToleratedSeconds;

    public static TimeSpan GetTimeSpanFrom(int unixTimestamp) => TimeSpan.FromSeconds((long)CurrentUnixTime - unixTimestamp);

    public static string GetTimeLeftString(int finalEndUnixTime) => GetTimeSpanUntil(finalEndUnixTime).ToHMSTimeLeftString();

    static int Seconds(TimeSpan span) => (int)Math.Clamp(span.TotalSeconds, int.MinValue, int.MaxValue);

    // Sending requests to the older gateway, one after another. Each gets one response or error in a later step, so that callers never wait for ever.

    /// <summary>Null simulates a server that can't be reached.</summary>
    public static IGateway? gateway = new LocalGateway();

    static readonly Queue<BaseServerRequest> queuedRequests = [];
    static BaseServerRequest? currentRequest;
    static int currentRequestId;
    static int playerId;
    static string authToken = "";
    static IOrvApiServerCallbacks? receiver;

    /// <param name="news">Receives messages that concern the whole game instead of a single request.</param>
    public static void Initialize(IOrvApiServerCallbacks news) => receiver = news;

    public static bool IsInitialized => receiver is not null;

    public static void SetPlayerIdAndToken(int id, string token) => (playerId, authToken) = (id, token);

    public static void SendRequest(BaseServerRequest request, Action<string>? completeCallback, Action<string>? errorCallback = null)
    {
        (request.completeCallback, request.errorCallback) = (completeCallback, errorCallback);
        queuedRequests.Enqueue(request);
        TrySendingRequest();
    }

    static void TrySendingRequest()
    {
        if (currentRequest is not null || !queuedRequests.TryDequeue(out currentRequest))
            return;
        (currentRequest.requestId, currentRequest.version) = (++currentRequestId, BuildVersion.VERSION);
        if (currentRequest is AuthenticatedServerRequest authenticated)
            (authenticated.playerId, authenticated.authToken) = (playerId, authToken);
        Game.StartCR(AnswerCR(currentRequest));
    }

    static IEnumerator AnswerCR(BaseServerRequest request)
    {
        yield return null;
        ProcessRequest(request);
        currentRequest = null;
        TrySendingRequest();
    }

    /// <summary>An exception in the server or in a callback only affects its own request.</summary>
    static void ProcessRequest(BaseServerRequest request)
    {
        try
        {
            var reply = gateway?.Answer(request);
            request.IsProcessed = true;
            if (reply is SpecialCaseServerResponse special)
                HandleSpecialCases(special);
            if (reply is null or SpecialCaseServerResponse)
                Refuse(request, $"{request.function} was not answered");
            else
                Deliver(reply, request);
        }
        catch (Exception fault)
        {
            Log.Error($"{request.function} failed", fault);
            if (!request.IsProcessed)
                Refuse(request, fault.Message);
        }
    }

    static void Refuse(BaseServerRequest request, string reason)
    {
        request.IsProcessed = true;
        if (request.errorCallback is null)
            Log.Error(reason);
        else
            request.errorCallback(reason);
    }

    static void Deliver(BaseServerResponse reply, BaseServerRequest request)
    {
        reply.serverTime = CurrentUnixTime;
        if (reply.maintenanceStartUnixTime != -1)
            receiver?.SetMaintenanceModeTime(reply.maintenanceStartUnixTime);
        if (reply.newVersionStartUnixTime != -1)
            receiver?.SetNewVersionTime(reply.newVersionStartUnixTime);
        if (reply.newAuthToken != "")
            authToken = reply.newAuthToken;
        if (reply is NotInGuildResponse { notInGuild: true } && request.function.Contains("GuildService"))
        {
            PlayerManager.HandleNotInGuild();
            request.errorCallback?.Invoke("The player is no longer in the guild");
            return;
        }
        request.completeCallback?.Invoke(Json.Write<object>(reply));
    }

    static void HandleSpecialCases(SpecialCaseServerResponse special)
    {
        if (special.inMaintenance)
            receiver?.InMaintenanceModeCallback();
        else if (special.highLoad)
            receiver?.HighLoadCallback();
        else if (special.versionMismatch)
            receiver?.VersionMismatchCallback(special.currentServerVersion);
        else if (special.error)
            receiver?.ServerErrorCallback(new() { error = true, message = special.message });
        else if (special.banned)
            receiver?.Banned($"{special.bannedPlayerId}");
    }

    public static bool GetResponseOfType<T>(string response, out T responseObj)
        where T : BaseServerResponse, new()
    {
        try
        {
            responseObj = Json.Read<T>(response, typeof(T).Name);
            return true;
        }
        catch (ContentException fault)
        {
            Log.Error("The server's answer can't be read", fault);
            responseObj = new T();
            return false;
        }
    }

    [StaticReset]
    public static void ResetStatics()
    {
        queuedRequests.Clear();
        (currentRequest, currentRequestId, playerId, authToken, receiver, gateway) = (null, 0, 0, "", null, new LocalGateway());
    }
}
