/*
 * Answers device requests on a desktop. A request for a permission or for consent stores its
 * callbacks in static fields and gives Routines.NextStep a delegate that feeds a message into
 * HandleJavaMessage. That method picks the stored callback by the message's text and passes it to
 * Answer, which clears the fields before calling it. Window messages take the same entry but go to
 * LocalNotificationManager. Because permission and consent callbacks are cleared together, a
 * caller must wait for one answer before making the next request.
 */
namespace Emberway;

/// <summary>
/// Device functions, implemented for a desktop: there is no fingerprint, storage is the save folder, and the only permission is writing to that
/// folder. Answers to requests arrive as messages, and so do changes of the window.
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

    /// <summary>Always empty, so that reports can't identify a machine across profiles.</summary>
    public static string FP() => "";

    /// <summary>
    /// Both paths are the same folder, so one file name means the same file in internal and
    /// external storage.
    /// </summary>
    public static string GetInternalPath() => Game.GetSaveLocation();

    public static string GetExternalPath() => Game.GetSaveLocation();

    public static bool UserIsEU() => false;

    /// <summary>Only logs the time: the game's own clock asks the time server itself.</summary>
    public static void SetUbiasedTimeStampFromServer(ulong unixTimeStamp) =>
        Log.Info(FormattableString.Invariant($"[OrvPlugin] The server's time is {unixTimeStamp}"));

    public static bool IsPermitted(AndroidPermission permission)
    {
        Log.Info("[OrvPlugin] --Checking Permission");
        // The order of the operands matters: for CAMERA the first test is false and the disk isn't
        // touched, while for WRITE_EXTERNAL_STORAGE each check writes and deletes a file.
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
        // IsPermitted runs inside the delegate, so the answer reflects the folder's state at that
        // time. A refusal here leads to onDeny; onDenyAndNeverAskAgain needs a message of its own.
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
        // The texts must match exactly, including case; an unlisted message is only logged.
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
        // Copied because the other Answer clears the field before the lambda runs. Without a
        // callback null is passed on, so the fields are cleared all the same.
        var callback = onConsentStatusRetrieve;
        Answer(callback is null ? null : () => callback(status));
    }

    /// <summary>
    /// Only one request is open at a time, so an answer clears all callbacks. They are cleared first, because the callback may start the next
    /// request.
    /// </summary>
    static void Answer(Action? callback)
    {
        ResetAllCallBacks();
        callback?.Invoke();
    }

    /// <summary>
    /// Tests by creating and deleting an empty file. A missing folder raises
    /// DirectoryNotFoundException, which is an IOException, and so gives false; an exception of
    /// another kind reaches the caller.
    /// </summary>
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

    /// <summary>
    /// Runs before each answer as well as on its own, so a field that must outlive an answer can't
    /// be cleared here.
    /// </summary>
    [StaticReset]
    public static void ResetAllCallBacks()
    {
        onConsentStatusRetrieve = null;
        onAllowPermissionCallback = onDenyPermissionCallback = onDenyPermissionAndNeverAskAgainCallback = null;
    }
}
