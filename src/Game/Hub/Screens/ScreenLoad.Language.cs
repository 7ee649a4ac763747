using System.Globalization;

namespace Emberway;

/// <summary>The first choice of a language.</summary>
public sealed partial class ScreenLoad
{
    const int PickerAbove = 10;

    Transform LanguageSelectorContainer_T = null!;
    CmpLanguageSelector? picker;

    /// <summary>The start waits for it.</summary>
    public bool languageSelected;

    /// <summary>Takes the system's language, or asks when the game doesn't speak it.</summary>
    public void DetectLanguage()
    {
        if (LocalizationManager.TryGetSystemLanguage(CultureInfo.CurrentUICulture, out var language))
        {
            Game.gameSettings.ChangeSelectedLanguage(language);
            LanguageSelected(language);
            return;
        }
        picker ??= CmpLanguageSelector.Spawn(LanguageSelectorContainer_T, LanguageSelected);
        if (picker is null)
        {
            LanguageSelected(language);
            return;
        }
        picker.SetSortOrder(panel.SortingOrder + PickerAbove);
        LanguageSelectorContainer_T.Object.SetActive(true);
    }

    void LanguageSelected(LocalizedLanguage newLanguage)
    {
        Game.gameSettings.initialLanguageSet = true;
        Game.SaveGameSettingsToDisk();
        LanguageSelectorContainer_T.Object.SetActive(false);
        ShowLoadingContent(true);
        languageSelected = true;
    }
}
