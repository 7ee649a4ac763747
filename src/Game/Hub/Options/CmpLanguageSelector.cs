namespace Emberway;

/// <summary>The list of the game's languages. Touching a language selects it; the button below the list applies it.</summary>
public sealed class CmpLanguageSelector : OrvCmp
{
    public const string CMP_NAME = "CmpLanguageSelector";

    readonly List<CmpLanguageOption> _languageOptions = [];
    Action<LocalizedLanguage>? _languageSelectedCallback;

    UIPanel CmpLanguageSelector_UIPanel = null!;
    UIPanel Scroll_UIPanel = null!;
    UIScrollView Scroll_UIScrollView = null!;
    UIGrid ScrollGrid_UIGrid = null!;
    UIPanel ScrollBar_UIPanel = null!;
    OrvButton OkayButton_OrvButton = null!;

    /// <summary>The selected language.</summary>
    public LocalizedLanguage currentLanguage;

    public static CmpLanguageSelector? Spawn(Transform parent, Action<LocalizedLanguage>? languageSelectedCallback)
    {
        var selector = UIComponents.ObjFromTemplate<CmpLanguageSelector>(CMP_NAME, parent);
        selector?.Initialize(languageSelectedCallback);
        return selector;
    }

    public void Initialize(Action<LocalizedLanguage>? languageSelectedCallback)
    {
        currentLanguage = Game.gameSettings.selectedLanguage;
        for (var language = LocalizedLanguage.English; language < LocalizedLanguage.Count; language++)
        {
            if (CmpLanguageOption.Spawn(ScrollGrid_UIGrid.Transform) is not { } option)
                return;
            option.SetContent(language, currentLanguage, LanguageClicked);
            _languageOptions.Add(option);
        }
        ScrollGrid_UIGrid.Reposition();
        Scroll_UIScrollView.ResetPosition();
        Scroll_UIScrollView.Restrict();
        _languageSelectedCallback = languageSelectedCallback;
        OkayButton_OrvButton.Subscribe(OkClicked, SoundFXType.UiClickPositive);
    }

    public void SetSortOrder(int sortOrder)
    {
        CmpLanguageSelector_UIPanel.SortingOrder = sortOrder;
        Scroll_UIPanel.SortingOrder = sortOrder + 1;
        ScrollBar_UIPanel.SortingOrder = sortOrder + 2;
    }

    public void RefreshLanguageOptions()
    {
        foreach (var option in _languageOptions)
            option.Refresh(currentLanguage);
    }

    void LanguageClicked(CmpLanguageOption option)
    {
        currentLanguage = option.language;
        LocalizationChanged(currentLanguage);
    }

    public void OkClicked()
    {
        Game.gameSettings.ChangeSelectedLanguage(currentLanguage);
        Game.SaveGameSettingsToDisk();
        _languageSelectedCallback?.Invoke(currentLanguage);
    }

    public override void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        base.LocalizationChanged(newLanguage);
        foreach (var option in _languageOptions)
            option.LocalizationChanged(newLanguage);
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
        UIComponents.CleanupOrvCmpList(_languageOptions);
    }
}
