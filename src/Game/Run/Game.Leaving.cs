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
        LocalNotificationManager.Init();
        if (focused)
        {
            PlayerManager.SavePlayerData(false);
            return;
        }
        LocalNotificationManager.SetClosingNotifications();
        PlayerManager.SavePlayerData(!InTutorial);
        if (!InTutorial && !UI.IsShowingPopup())
            UI.labelOverlay?.ShowPaused();
    }

    public void OnApplicationQuit()
    {
        if (!loadComplete)
            return;
        LocalNotificationManager.Init();
        LocalNotificationManager.SetClosingNotifications();
        PlayerManager.SavePlayerData(!InTutorial);
    }
}
