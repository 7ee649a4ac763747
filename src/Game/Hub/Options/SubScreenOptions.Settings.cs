namespace Emberway;

/// <summary>Sound, music, language and the other settings.</summary>
public sealed partial class SubScreenOptions
{
    const int PickerAbove = 10;

    readonly List<CmpAdditionalSetting> additionalSettings = [];
    CmpLanguageSelector? languageSelector;

    OrvButton SoundButton_OrvButton = null!;
    UISprite SoundSprite_UISprite = null!;
    OrvButton MusicButton_OrvButton = null!;
    UISprite MusicSprite_UISprite = null!;
    OrvButton LanguageButton_OrvButton = null!;
    UISprite LanguageFlag_UISprite = null!;
    UILabel CurrentLanguageLabel_UILabel = null!;
    UIPanel LanguagePopover_UIPanel = null!;
    Transform LanguageSelectorContainer_T = null!;
    UIGrid AdditionalOptionsGrid_UIGrid = null!;
    UIScrollView AdditionalOptionsScroll_UIScrollView = null!;

    static GameSettingsData Settings => Game.gameSettings;

    void WireSettings()
    {
        SoundButton_OrvButton.Subscribe(ToggleSound, SoundFXType.None);
        MusicButton_OrvButton.Subscribe(ToggleMusic);
        LanguageButton_OrvButton.Subscribe(ShowLanguageSelector);
    }

    void SpawnAdditionalSettings()
    {
        AddSetting("ui_setting_no_notifications", !Settings.noNotifications, on => Settings.NotificationSuppression(!on));
        AddSetting("ui_setting_tap_fx", Settings.enableTapFX, Settings.DisableTapFX);
        AddSetting("ui_setting_lefty_mode", Settings.leftyMode, Settings.ToggleLeftyMode);
        AdditionalOptionsGrid_UIGrid.Reposition();
        AdditionalOptionsScroll_UIScrollView.ResetPosition();
        languageSelector ??= CmpLanguageSelector.Spawn(LanguageSelectorContainer_T, LanguageSelectedCallback);
        LanguagePopover_UIPanel.Object.SetActive(false);
    }

    void AddSetting(string token, bool on, Action<bool> change)
    {
        var row = CmpAdditionalSetting.Spawn(AdditionalOptionsGrid_UIGrid.Transform);
        row.transform.SiblingIndex = additionalSettings.Count;
        row.SetContent(token, value => Change(change, value), on);
        additionalSettings.Add(row);
    }

    void Change(Action<bool> setting, bool on)
    {
        setting(on);
        Game.SaveGameSettingsToDisk();
        RefreshSettings();
    }

    /// <summary>The click is played after the change, so that it is heard when the sound is switched on.</summary>
    void ToggleSound()
    {
        Change(Settings.ChangeSoundEnabled, !Settings.sFXEnabled);
        Audio.PlaySound(SoundFXType.UiClick);
    }

    void ToggleMusic() => Change(Settings.ChangeMusicEnabled, !Settings.musicEnabled);

    void RefreshSettings()
    {
        SoundButton_OrvButton.SetButtonColor(Settings.sFXEnabled ? ButtonColorType.Green : ButtonColorType.Red);
        SoundSprite_UISprite.Sprite = Settings.sFXEnabled ? "icon_sound" : "icon_sound_off";
        MusicButton_OrvButton.SetButtonColor(Settings.musicEnabled ? ButtonColorType.Green : ButtonColorType.Red);
        MusicSprite_UISprite.Sprite = Settings.musicEnabled ? "icon_music" : "icon_music_off";
        LanguageFlag_UISprite.Sprite = CmpLanguageOption.FlagOf(Settings.selectedLanguage);
        CurrentLanguageLabel_UILabel.Text = CmpLanguageOption.NameOf(Settings.selectedLanguage);
    }

    /// <summary>The selector's dark background blocks all input below it.</summary>
    void ShowLanguageSelector()
    {
        if (!CanClick() || languageSelector is null)
            return;
        languageSelector.SetSortOrder(LanguagePopover_UIPanel.SortingOrder + PickerAbove);
        LanguagePopover_UIPanel.Object.SetActive(true);
        LanguageSelectorContainer_T.SetActive(false);
        Game.JuicyShow(LanguageSelectorContainer_T, true);
    }

    void LanguageSelectedCallback(LocalizedLanguage language) => LanguagePopover_UIPanel.Object.SetActive(false);
}
