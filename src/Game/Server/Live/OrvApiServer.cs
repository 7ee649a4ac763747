namespace Emberway;

/// <summary>
/// The client of the live server. Requests are sent one after another, in order. Without an address, the in-process server answers them.
/// </summary>
public static partial class OrvApiServer
{
    static readonly List<BaseServerRequest_V3> _queuedRequests = [];
    static int _currentRequestId;
    static BaseServerRequest_V3? _currentRequestData;
    static string _rootGatewayUrl = "";
    static IOrvApiServerCallbacks? _callback;

    /// <summary>When true, no more requests are sent until the next launch.</summary>
    static bool _invalidSession;

    /// <summary>Null simulates a server that can't be reached.</summary>
    public static LocalLiveServer? localServer = new();

    public static string PlayerCode { get; private set; } = "";

    public static string AuthToken { get; private set; } = "";

    /// <param name="url">Empty to use the in-process server.</param>
    public static void Initialize(string url, IOrvApiServerCallbacks callback)
    {
        (_rootGatewayUrl, _callback) = (url.TrimEnd('/'), callback);
        _queuedRequests.Clear();
    }

    public static bool IsInitialized => _callback is not null;

    public static void SetPlayerCodeAndToken(string playerCode, string authToken) => (PlayerCode, AuthToken) = (playerCode, authToken);

    public static void SendRequest(string endpoint, BaseServerRequest_V3 request, Action<string>? completeCallback, Action<WebCall>? errorCallback)
    {
        InitializeRequest(endpoint, request, completeCallback, errorCallback);
        request.url = _rootGatewayUrl;
        _queuedRequests.Add(request);
        TrySendingRequest();
    }

    static void InitializeRequest(string endpoint, BaseServerRequest_V3 request, Action<string>? completeCallback, Action<WebCall>? errorCallback)
    {
        request.endpoint = endpoint.EndsWith('/') ? endpoint[..^1] : endpoint;
        request.function = request.endpoint[(request.endpoint.LastIndexOf('/') + 1)..];
        (request.completeCallback, request.errorCallback) = (completeCallback, errorCallback);
    }

    static void TrySendingRequest()
    {
        if (_currentRequestData is not null || _queuedRequests.Count == 0 || _invalidSession)
            return;
        var request = _currentRequestData = _queuedRequests[0];
        _queuedRequests.RemoveAt(0);
        Sign(request);
        Game.StartCR(WaitForWebRequest(request));
    }

    static void Sign(BaseServerRequest_V3 request)
    {
        (request.requestId, request.version) = (++_currentRequestId, BuildVersion.VERSION);
        if (request is AuthenticatedServerRequest_V3 authenticated)
            (authenticated.playerCode, authenticated.authToken) = (PlayerCode, AuthToken);
    }

    static IEnumerator WaitForWebRequest(BaseServerRequest_V3 request)
    {
        var call = request.url == "" ? null : WebCall.Post($"{request.url}/{request.endpoint}", Json.Write<object>(request));
        yield return Wait.Until(() => call is not { IsDone: false });
        try
        {
            ProcessResponse(call ?? AnswerInTheHouse(request), request);
        }
        catch (Exception fault)
        {
            Log.Error($"What {request.endpoint} answered could not be used", fault);
        }
        _currentRequestData = null;
        TrySendingRequest();
    }

    static WebCall AnswerInTheHouse(BaseServerRequest_V3 request)
    {
        if (localServer?.Answer(request) is not { } reply)
            return WebCall.Failed("there is no server");
        reply.serverTime = ServerManager.CurrentUnixTime;
        return WebCall.Answered(Json.Write<object>(reply));
    }

    /// <summary>Resets the client for a new start in the same process.</summary>
    [StaticReset]
    public static void Reset()
    {
        _queuedRequests.Clear();
        queuedToolsRequests.Clear();
        (_toolGatewayUrl, _toolServerErrorCallback, _currentToolsRequestData, _currentToolsWebRequest) = ("", null, null, null);
        (_currentRequestId, _currentRequestData, _invalidSession, _callback) = (0, null, false, null);
        (_rootGatewayUrl, PlayerCode, AuthToken, localServer) = ("", "", "", new());
        (_lastServerTime, _lastTimeSinceLevelLoad) = (0, 0);
    }

    static int _lastServerTime;
    static double _lastTimeSinceLevelLoad;

    /// <summary>The server's time, continued since its last response.</summary>
    public static int CurrentUnixTime => _lastServerTime + (int)(Clock.RealTime - _lastTimeSinceLevelLoad);

    public static DateTime CurrentDateTime => DateTime.UnixEpoch.AddSeconds(CurrentUnixTime);

    public static bool StartAndEndWithinCurrentTime(DateTime start, DateTime end) => start < CurrentDateTime && end > CurrentDateTime;

    public static int GetSecondsUntil(int unixTimestamp) => unixTimestamp - CurrentUnixTime;

    public static TimeSpan GetTimeSpanUntil(int unixTimestamp) => TimeSpan.FromSeconds(GetSecondsUntil(unixTimestamp));

    public static TimeSpan GetTimeSpanFrom(int unixTimestamp) => -GetTimeSpanUntil(unixTimestamp);

    static void ProcessResponse(WebCall call, BaseServerRequest_V3 request)
    {
        if (call.Error != "")
        {
            Log.Info($"{request.endpoint} was not answered: {call.Error}");
            request.errorCallback?.Invoke(call);
            return;
        }
        if (call.Text == "")
            return;
        BaseServerResponse_V3 reply;
        try
        {
            if (HandleSpecialCases(Json.Read<SpecialCaseServerResponse_V3>(call.Text, request.endpoint)))
                return;
            reply = Json.Read<BaseServerResponse_V3>(call.Text, request.endpoint);
        }
        catch (ContentException fault)
        {
            // The response isn't valid, for example because it is the login page of a hotel's network.
            request.errorCallback?.Invoke(WebCall.Failed(fault.Message));
            return;
        }
        TakeNews(reply);
        request.completeCallback?.Invoke(call.Text);
    }

    /// <summary>Handles messages that concern all players. The request itself then gets no response.</summary>
    static bool HandleSpecialCases(SpecialCaseServerResponse_V3 special)
    {
        if (special.inMaintenance)
            _callback?.InMaintenanceModeCallback();
        else if (special.highLoad)
            _callback?.HighLoadCallback();
        else if (special.versionMismatch)
            _callback?.VersionMismatchCallback(special.currentServerVersion);
        else if (special.error)
        {
            _callback?.ServerErrorCallback(special);
            _toolServerErrorCallback?.Invoke(special);
        }
        else if (special.invalidSession)
        {
            _invalidSession = true;
            _callback?.InvalidSessionCallback();
        }
        else if (special.banned)
            _callback?.Banned(special.bannedPlayerCode);
        else
            return false;
        return true;
    }

    static void TakeNews(BaseServerResponse_V3 reply)
    {
        (_lastServerTime, _lastTimeSinceLevelLoad) = (Math.Max(0, reply.serverTime), Clock.RealTime);
        if (reply.maintenanceStartUnixTime != -1)
            _callback?.SetMaintenanceModeTime(reply.maintenanceStartUnixTime);
        if (reply.newVersionStartUnixTime != -1)
            _callback?.SetNewVersionTime(reply.newVersionStartUnixTime);
        if (reply.newAuthToken != "")
            AuthToken = reply.newAuthToken;
    }
}
