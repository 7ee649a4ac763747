namespace Emberway;

/// <summary>When the player turns to another window, comes back or goes.</summary>
public sealed partial class Game
{
    /// <summary>Before the start is over there is nothing to save.</summary>
    public void OnApplicationFocus(bool focused)
    {
        OrvADS.AppPaused(!focused);
        if (!loadComplete)
            return;
        OrvPluginMessage(focused ? "onWindowGainedFocus" : "onWindowLostFocus");
        if (focused)
        {
            HandleNotifCallback();
            UnbiasedTimeServer.Instance.GetTime();
            PlayerManager.SavePlayerData(toCloud: false);
            return;
        }
        PlayerManager.SavePlayerData(!InTutorial);
        ReportMetrics();
        if (!InTutorial && !UI.IsShowingPopup() && !IsEnding)
            UI.labelOverlay?.ShowPaused();
    }

    /// <summary>Nothing can happen to the hero any more, or the player is being asked about a revive.</summary>
    static bool IsEnding =>
        player.inReviveSequence
        || ScreenHUD.instance.OrNone() is { showingReviveUI: true }
        || currentStats is { ranEndGameInterstitial: true }
        || currentBoss.OrNone()?.monster.IsAlive() == false;

    /// <summary>A reminder that has worked is counted once.</summary>
    static void HandleNotifCallback()
    {
        if (LocalNotificationManager.openedBy is not { } reminder)
            return;
        Log.Info($"[CAME FROM LOCAL NOTIF] ==> {reminder}");
        OrvMetrics.pushNotifs.AddTo(reminder);
        LocalNotificationManager.openedBy = null;
    }

    public void OnApplicationQuit()
    {
        if (!loadComplete)
            return;
        OrvPluginMessage("onStop");
        PlayerManager.SavePlayerData(!InTutorial);
    }

    /// <summary>What happens to the window reaches the game as messages.</summary>
    static void OrvPluginMessage(string message) => OrvPlugin.HandleJavaMessage(message);

    /// <summary>Writes a report of an error beside the saves, and then says whether that worked.</summary>
    public static void SubmitError(string logString, string stackTrace, Action<bool>? callback) => ErrorReports.Submit(logString, stackTrace, callback);
}
