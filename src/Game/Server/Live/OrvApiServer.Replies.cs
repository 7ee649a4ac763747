namespace Emberway;

public static partial class OrvApiServer
{
    static int _lastServerTime;
    static double _lastTimeSinceLevelLoad;

    /// <summary>The server's own clock, carried on since its last answer.</summary>
    public static int CurrentUnixTime => _lastServerTime + (int)(Clock.RealTime - _lastTimeSinceLevelLoad);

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
            // The page of a hotel's network, for one.
            request.errorCallback?.Invoke(WebCall.Failed(fault.Message));
            return;
        }
        TakeNews(reply);
        request.completeCallback?.Invoke(call.Text);
    }

    /// <summary>What concerns everybody; then the request itself has no answer.</summary>
    static bool HandleSpecialCases(SpecialCaseServerResponse_V3 special)
    {
        if (special.inMaintenance)
            _callback?.InMaintenanceModeCallback();
        else if (special.highLoad)
            _callback?.HighLoadCallback();
        else if (special.versionMismatch)
            _callback?.VersionMismatchCallback(special.currentServerVersion);
        else if (special.error)
            _callback?.ServerErrorCallback(special);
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
