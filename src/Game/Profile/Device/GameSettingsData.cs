namespace Emberway;

/// <summary>The player's settings on this device. Changes take effect at once; the caller saves the file.</summary>
public sealed class GameSettingsData
{
    public LocalizedLanguage selectedLanguage = LocalizedLanguage.English;
    public bool sFXEnabled = true;
    public bool musicEnabled = true;
    public bool flashEffectsEnabled;
    public bool hideMultiplayerMessages;
    public bool hideHelmet;
    public bool noNotifications;
    public bool enableTapFX = true;
    public bool leftyMode;
    public bool disableAutoEquip;
    public bool disableScreenSplatter;
    public bool initialLanguageSet;

    /// <summary>Not available in the settings screen: developers set it in the file.</summary>
    public bool developer;

    public void InitializeSettings()
    {
        ChangeSelectedLanguage(selectedLanguage);
        ChangeSoundEnabled(sFXEnabled);
        ChangeMusicEnabled(musicEnabled);
    }

    public void ChangeSelectedLanguage(LocalizedLanguage newLang)
    {
        selectedLanguage = newLang;
        LocalizationManager.ChangeLanguage(newLang);
    }

    public void ChangeSoundEnabled(bool enable)
    {
        sFXEnabled = enable;
        Audio.SFXVolume = enable ? 1 : 0;
    }

    public void ChangeMusicEnabled(bool enable)
    {
        musicEnabled = enable;
        Audio.MusicVolume = enable ? 1 : 0;
    }

    /// <summary>Cancels the scheduled reminders first, because nothing can be cancelled once the flag is set.</summary>
    public void NotificationSuppression(bool enable)
    {
        for (var type = 0; enable && type < (int)LocalNotificationType.Count; type++)
            PlatformManager.CancelLocalNotification((LocalNotificationType)type);
        noNotifications = enable;
    }

    public void ChangeFlashEffectsEnabled(bool enable) => flashEffectsEnabled = enable;

    public void MultiplayerMessagesEnabled(bool enable) => hideMultiplayerMessages = enable;

    public void HideHelmetEnabled(bool enable)
    {
        hideHelmet = enable;
        PlayerManager.LookChanged("FrontIdle");
    }

    public void ToggleLeftyMode(bool enable) => leftyMode = enable;

    public void DisableTapFX(bool enable) => enableTapFX = enable;

    public void DisableAutoEquip(bool enable) => disableAutoEquip = enable;

    public void DisableScreenSplatter(bool enable) => disableScreenSplatter = enable;
}
