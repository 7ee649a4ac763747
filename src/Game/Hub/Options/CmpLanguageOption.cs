namespace Emberway;

/// <summary>One language in the list, with its flag.</summary>
public sealed class CmpLanguageOption : OrvCmp
{
    public const string CMP_NAME = "CmpLanguageOption";

    Action<CmpLanguageOption>? _clickCallback;

    UISprite BG_UISprite = null!;
    OrvButton BG_OrvButton = null!;
    OrvLabel LanguageLabel_OrvLabel = null!;
    UISprite FlagIcon_UISprite = null!;

    public LocalizedLanguage language;

    public static CmpLanguageOption? Spawn(Transform parent)
    {
        var option = UIComponents.ObjFromTemplate<CmpLanguageOption>(CMP_NAME, parent);
        if (option is not null)
            option.BG_OrvButton.clickCallback = () => option._clickCallback?.Invoke(option);
        return option;
    }

    public static string FlagOf(LocalizedLanguage language) => "icon_flag_" + language.ToString().ToLowerInvariant();

    public static string NameOf(LocalizedLanguage language) => Game.TEXT($"ui_common_language_token_{(int)language}");

    public void SetContent(LocalizedLanguage language, LocalizedLanguage currentLanguage, Action<CmpLanguageOption>? clickCallback)
    {
        this.language = language;
        _clickCallback = clickCallback;
        FlagIcon_UISprite.Sprite = FlagOf(language);
        Refresh(currentLanguage);
    }

    public void Refresh(LocalizedLanguage currentLanguage)
    {
        var marked = language == currentLanguage;
        BG_UISprite.Sprite = marked ? "frame_blue" : "frame_achievement";
        LanguageLabel_OrvLabel.Stroke = marked ? UILabelStrokeType.DarkGreen : UILabelStrokeType.Brown;
        LanguageLabel_OrvLabel.label.Text = NameOf(language);
    }

    public override void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        base.LocalizationChanged(newLanguage);
        Refresh(newLanguage);
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
        _clickCallback = null;
    }
}
