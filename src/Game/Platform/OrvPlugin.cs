namespace Emberway;

/// <summary>
/// Questions about the device, answered for a desktop: no fingerprint, the save folder as storage, and one permission that can be
/// had, to write into that folder. Answers to requests come as messages, as do changes of the window.
/// </summary>
public static class OrvPlugin
{
    public enum ConsentStatus
    {
        PERSONALIZED = 0,
        NON_PERSONALIZED = 1,
        UNKNOWN = 2,
        FAIL = 3,
    }

    public enum AndroidPermission
    {
        ACCESS_COARSE_LOCATION,
        ACCESS_FINE_LOCATION,
        ADD_VOICEMAIL,
        BODY_SENSORS,
        CALL_PHONE,
        CAMERA,
        GET_ACCOUNTS,
        PROCESS_OUTGOING_CALLS,
        READ_CALENDAR,
        READ_CALL_LOG,
        READ_CONTACTS,
        READ_EXTERNAL_STORAGE,
        READ_PHONE_STATE,
        READ_SMS,
        RECEIVE_MMS,
        RECEIVE_SMS,
        RECEIVE_WAP_PUSH,
        RECORD_AUDIO,
        SEND_SMS,
        USE_SIP,
        WRITE_CALENDAR,
        WRITE_CALL_LOG,
        WRITE_CONTACTS,
        WRITE_EXTERNAL_STORAGE,
    }

    static Action<ConsentStatus>? onConsentStatusRetrieve;
    static Action? onAllowPermissionCallback;
    static Action? onDenyPermissionCallback;
    static Action? onDenyPermissionAndNeverAskAgainCallback;

    /// <summary>Stays empty: nothing that is reported may follow a machine from profile to profile.</summary>
    public static string FP() => "";

    public static string GetInternalPath() => Game.GetSaveLocation();

    public static string GetExternalPath() => Game.GetSaveLocation();

    public static bool UserIsEU() => false;

    /// <summary>The only clock that the trusted time could be handed to is the game's own, which reads the time server itself.</summary>
    public static void SetUbiasedTimeStampFromServer(ulong unixTimeStamp) =>
        Log.Info(FormattableString.Invariant($"[OrvPlugin] The server's time is {unixTimeStamp}"));

    public static bool IsPermitted(AndroidPermission permission)
    {
        Log.Info("[OrvPlugin] --Checking Permission");
        return permission == AndroidPermission.WRITE_EXTERNAL_STORAGE && CanWriteSaves();
    }

    public static void RequestPermission(
        AndroidPermission permission,
        Action? onAllow,
        Action? onDeny,
        Action? onDenyAndNeverAskAgain,
        string title,
        string reason
    )
    {
        (onAllowPermissionCallback, onDenyPermissionCallback, onDenyPermissionAndNeverAskAgainCallback) = (onAllow, onDeny, onDenyAndNeverAskAgain);
        Routines.NextStep(() => HandleJavaMessage(IsPermitted(permission) ? "OnPermissionAllow" : "OnPermissionDeny"));
    }

    public static void GetConsentInformation(Action<ConsentStatus>? onRetrieveStatus, string adNetworkAppId, string privacyURL)
    {
        onConsentStatusRetrieve = onRetrieveStatus;
        Routines.NextStep(() => HandleJavaMessage("ConsentStatus.UNKNOWN"));
    }

    public static void HandleJavaMessage(string message)
    {
        Log.Info($"[OrvPlugin] HandleJavaMessage(string {message})");
        switch (message)
        {
            case "OnPermissionAllow":
                Answer(onAllowPermissionCallback);
                break;
            case "OnPermissionDeny":
                Answer(onDenyPermissionCallback);
                break;
            case "OnPermissionDenyAndNeverAskAgain":
                Answer(onDenyPermissionAndNeverAskAgainCallback);
                break;
            case "ConsentStatus.PERSONALIZED":
                Answer(ConsentStatus.PERSONALIZED);
                break;
            case "ConsentStatus.NON_PERSONALIZED":
                Answer(ConsentStatus.NON_PERSONALIZED);
                break;
            case "ConsentStatus.UNKNOWN":
                Answer(ConsentStatus.UNKNOWN);
                break;
            case "FailedToUpdateConsentInfo":
                Answer(ConsentStatus.FAIL);
                break;
            case "onWindowGainedFocus":
                LocalNotificationManager.Init();
                break;
            case "onWindowLostFocus" or "onStop" or "onDetachedFromWindow":
                LocalNotificationManager.Init();
                LocalNotificationManager.SetClosingNotifications();
                break;
        }
    }

    static void Answer(ConsentStatus status)
    {
        var callback = onConsentStatusRetrieve;
        Answer(callback is null ? null : () => callback(status));
    }

    /// <summary>One request is outstanding at a time, so any answer ends them all; the callback may already ask for the next.</summary>
    static void Answer(Action? callback)
    {
        ResetAllCallBacks();
        callback?.Invoke();
    }

    static bool CanWriteSaves()
    {
        var probe = Path.Combine(Game.GetSaveLocation(), "write-test");
        try
        {
            File.WriteAllText(probe, "");
            File.Delete(probe);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The save folder can't be written: {error.Message}");
            return false;
        }
    }

    [StaticReset]
    public static void ResetAllCallBacks()
    {
        onConsentStatusRetrieve = null;
        onAllowPermissionCallback = onDenyPermissionCallback = onDenyPermissionAndNeverAskAgainCallback = null;
    }
}
