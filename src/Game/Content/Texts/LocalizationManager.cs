using System.Globalization;

namespace Emberway;

/// <summary>Every text the player reads, by token: in his language, else in English, else the token itself.</summary>
public static partial class LocalizationManager
{
    const string DoNotTranslate = "{DNT}";

    static Dictionary<string, string>? englishLocalizedText;
    static Dictionary<string, string>? localizedText;

    public static LocalizedLanguage currentLanguage = LocalizedLanguage.English;

    /// <summary>Raised after the open and cached views have taken the new language.</summary>
    public static event Action? OnLocalizationChanged;

    /// <summary>The screen manager's way to hear of a new language before anyone else.</summary>
    public static Action<LocalizedLanguage>? RefreshViews { get; set; }

    /// <summary>Languages whose letters come from a dynamic font.</summary>
    public static bool UsesDynamicFont => currentLanguage is LocalizedLanguage.Chinese or LocalizedLanguage.Korean or LocalizedLanguage.Japanese;

    public static string GetText(string? token) => GetText(token, currentLanguage);

    public static string GetText(string? token, LocalizedLanguage language)
    {
        var texts = GetAllText(language);
        if (string.IsNullOrEmpty(token))
            return "";
        if (!texts.TryGetValue(token, out var text) && !englishLocalizedText!.TryGetValue(token, out text))
            return token;
        return text.Contains(DoNotTranslate, StringComparison.Ordinal) ? text.Replace(DoNotTranslate, "") : text;
    }

    /// <summary>The table of a language, which thereby becomes the current one.</summary>
    public static Dictionary<string, string> GetAllText(LocalizedLanguage language)
    {
        if (englishLocalizedText is null || localizedText is null || language != currentLanguage)
        {
            LoadLanguage(language, false);
            currentLanguage = language;
        }
        return localizedText!;
    }

    public static void ChangeLanguage(LocalizedLanguage newLanguage)
    {
        if (newLanguage == currentLanguage)
            return;
        LoadLanguage(newLanguage, false);
        currentLanguage = newLanguage;
        RefreshViews?.Invoke(newLanguage);
        OnLocalizationChanged?.Invoke();
    }

    /// <summary>In the order of the file.</summary>
    public static List<string> GetTokensBeginningWith(string prefix) =>
        [.. GetAllText(currentLanguage).Keys.Where(token => token.StartsWith(prefix, StringComparison.Ordinal))];

    public static string GetLevelAndClassString(int level, int classDefId) =>
        GetText("ui_common_level_and_class")
            .Replace("{LEVEL}", level.ToString(CultureInfo.InvariantCulture))
            .Replace("{CLASS_NAME}", GetText("character_class_name_" + classDefId.ToString(CultureInfo.InvariantCulture)));

    public static void Reset()
    {
        englishLocalizedText = localizedText = null;
        currentLanguage = LocalizedLanguage.English;
        OnLocalizationChanged = null;
        RefreshViews = null;
    }
}
