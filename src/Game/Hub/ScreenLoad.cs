using System.Globalization;

namespace Emberway;

/// <summary>The loading screen: progress, a tip, and at the first start the choice of the language.</summary>
public sealed class ScreenLoad : UIBase
{
    const int Order = 50;
    const float FirstProgress = 0.05f;

    UILabel TipTitle_UILabel = null!;
    UILabel TipDesc_UILabel = null!;
    UILabel PlayerId_UILabel = null!;
    UILabel Version_UILabel = null!;
    UILabel Handbook_L_UILabel = null!;
    UISprite BarFill_UISprite = null!;
    Transform ContentContainer_T = null!;
    Transform LoadingContainer_T = null!;

    int itemsToLoad;
    int itemsLoaded;

    public static ScreenLoad? instance;

    protected override void OnMade()
    {
        noSounds = true;
        instance = this;
        PlayerId_UILabel.Object.SetActive(false);
        Version_UILabel.Text = BuildVersion.VersionString;
        Fault_T.Object.SetActive(false);
        LanguageSelectorContainer_T.Object.SetActive(false);
        BarFill_UISprite.FillAmount = FirstProgress;
        SetLoadingToken("ui_loading_initial_0");
    }

    public override void SetAlternateSortOrder() => panel.SortingOrder = Order;

    public void StartLoading(int itemsToLoad) => (this.itemsToLoad, itemsLoaded) = (itemsToLoad, 0);

    public void ItemLoaded()
    {
        itemsLoaded++;
        BarFill_UISprite.FillAmount = (float)itemsLoaded / itemsToLoad;
    }

    public void SetLoadingToken(string token) => Handbook_L_UILabel.Text = LocalizationManager.GetText(token);

    public void EndLoading() => Close();

    /// <summary>Still covers the hub, but nothing that opens over it.</summary>
    public void StayBehindPopups() => panel.SortingOrder = 0;

    public void ShowLoadingContent(bool show)
    {
        LoadingContainer_T.Object.SetActive(show);
        ContentContainer_T.Object.SetActive(show);
        if (show)
            Game.SetRandomTip(TipTitle_UILabel, TipDesc_UILabel);
        else
            TipTitle_UILabel.Text = "";
    }

    /// <summary>Hidden until the player has a code.</summary>
    public void SetPlayerIdLabel()
    {
        var code = PlatformManager.GetPlayerCode();
        PlayerId_UILabel.Object.SetActive(code != "");
        PlayerId_UILabel.Text = Game.TEXT("ui_screen_load_player_id").Replace("{PLAYERID}", code);
    }

    /// <summary>The screen disappears without an animation.</summary>
    protected override IEnumerator TransOutCR()
    {
        Object.SetActive(false);
        yield return null;
    }

    // The message when the game can't start.

    Transform Fault_T = null!;
    UILabel FaultText_UILabel = null!;

    public void ShowFault(Exception error)
    {
        ContentContainer_T.Object.SetActive(false);
        LanguageSelectorContainer_T.Object.SetActive(false);
        Fault_T.Object.SetActive(true);
        FaultText_UILabel.Text = error switch
        {
            ContentException => $"{Game.TEXT("ui_load_fault_body")}\n{error.Message}",
            UnauthorizedAccessException => $"{Game.TEXT("ui_load_denied_body")}\n{Game.GetSaveLocation()}",
            FileNotFoundException { FileName: { } file } => $"{Game.TEXT("ui_load_locked_body")}\n{file}",
            IOException => $"{Game.TEXT("ui_load_locked_body")}\n{error.Message}",
            _ => $"{error.GetType().Name}: {error.Message}",
        };
    }

    // The first choice of a language.

    const int PickerAbove = 10;

    Transform LanguageSelectorContainer_T = null!;
    CmpLanguageSelector? picker;

    /// <summary>The start-up waits until this is true.</summary>
    public bool languageSelected;

    /// <summary>Uses the system's language, or asks the player when the game isn't translated into it.</summary>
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

    [StaticReset]
    internal static void ResetStatics() => instance = null;
}
