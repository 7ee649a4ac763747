/*
 * Wires the buttons that reach the device: adverts, a test reminder, a simulated start from a
 * reminder, and a permission request. Two more write metrics tables and timings to the log.
 * SetUpSettings adds three toggles, all built by OnSettingClick, which flips a setting and saves
 * the settings to disk at once.
 */
namespace Emberway;

/// <summary>Adverts, reminders and permissions.</summary>
public sealed partial class ScreenDebug
{
    const string Placement = "default";
    const int ReminderSeconds = 10;

    void SetUpDevice()
    {
        OnClick("Interstitial", () => ShowAdvert(() => OrvADS.ShowInterstitialAd(Placement)));
        OnClick("Rewarded", () => ShowAdvert(() => OrvADS.ShowRewardedAd(null, Placement)));
        OnClick("TestSuite", OrvADS.ShowDebugUI);
        OnClick("OpenedBy", () => LeaveFor(OpenByReminder));
        OnClick("SQLTables", () => Log.Info("Tables of the metrics:\n" + OrvMetrics.SQLTableGeneration(onlyNewFields: false, onlyNewTables: false)));
        OnClick("Benches", () => Log.Info("Times of the start:\n" + BenchIt.LogOrderedBenches() + Bench.results));
        OnClick("PushNotif", DebugPushNotif);
        OnClick("RequestPermission", RequestPermission);
        SetUpSettings();
    }

    /// <summary>Settings that no options row offers.</summary>
    void SetUpSettings()
    {
        // The actions below keep this object, so they read and change the instance that was
        // current when the screen was set up.
        var settings = Game.gameSettings;
        // The stored flags are negative while the captions are positive, so each is turned round
        // twice. With the helmet shown, isOn is true, a click passes false, and HideHelmetEnabled
        // gets true.
        OnSettingClick("Helmet", "Helmet ", () => !settings.hideHelmet, on => settings.HideHelmetEnabled(!on));
        OnSettingClick("AutoEquip", "Equip ", () => !settings.disableAutoEquip, on => settings.DisableAutoEquip(!on));
        OnSettingClick("ScreenSplatter", "Screen Splatter ", () => !settings.disableScreenSplatter, on => settings.DisableScreenSplatter(!on));
    }

    /// <summary>
    /// The state is read again at each click and for each caption, so a change made elsewhere is
    /// respected.
    /// </summary>
    void OnSettingClick(string button, string caption, Func<bool> isOn, Action<bool> change) =>
        OnClick(
            button,
            () => caption + OnOff(isOn()),
            () =>
            {
                change(!isOn());
                Game.SaveGameSettingsToDisk();
            }
        );

    static void DebugPushNotif()
    {
        // Nothing is scheduled when the type has no definition.
        if (LocalNotificationDefs.GetNotificationForType(LocalNotificationType.TEST_NOTIF) is { } def)
            PlatformManager.ScheduleDeviceNotification("Test", "Test Hello", LocalNotificationType.TEST_NOTIF, ReminderSeconds, def);
    }

    /// <summary>Simulates a click on a reminder: it is counted and opens its tab.</summary>
    static void OpenByReminder()
    {
        // The type must be set before the focus call below, which stands in for the app coming to
        // the front. With the shop already selected another type is used, so that the click leads
        // away from the current tab.
        LocalNotificationManager.openedBy =
            ScreenGame.selectedInnerScreen?.type == InnerScreenType.InnerScreenShop
                ? LocalNotificationType.FullEnergy
                : LocalNotificationType.FreeItemsRefreshed;
        Game.instance.OnApplicationFocus(true);
    }

    /// <summary>
    /// This screen is hidden before the advert is requested, so that it doesn't stay open behind
    /// it.
    /// </summary>
    static void ShowAdvert(Action show)
    {
        Hide();
        show();
    }

    static void RequestPermission()
    {
        const OrvPlugin.AndroidPermission permission = OrvPlugin.AndroidPermission.WRITE_EXTERNAL_STORAGE;
        Log.Info("[OrvPlugin] --Clicking Permission Button");
        Hide();
        // Read once, before the request, and captured by the three callbacks. The log lines
        // therefore tell the state before the answer: a first grant is logged as ALLOWED False.
        var hasPermission = OrvPlugin.IsPermitted(permission);
        Log.Info($"[OrvPlugin] --hasPermission == {hasPermission}");
        OrvPlugin.RequestPermission(
            permission,
            () => Log.Info($"[OrvPlugin] --ALLOWED {hasPermission}"),
            () => Log.Info($"[OrvPlugin] --DENIED {hasPermission}"),
            () => Log.Info($"[OrvPlugin] --DENY-AND-NEVER-ASK-AGAIN {hasPermission}"),
            "Requesting Permission",
            "Reason"
        );
        Log.Info("[OrvPlugin] --Sent Request Permission");
    }
}
