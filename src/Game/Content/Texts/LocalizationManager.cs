using System.Globalization;

namespace Emberway;

/// <summary>All texts by token: in the current language, else in English, else the token itself.</summary>
public static class LocalizationManager
{
    const string DoNotTranslate = "{DNT}";

    /// <summary>A space at which no line is broken.</summary>
    const string HardSpace = "\u00A0";

    static Dictionary<string, string>? englishLocalizedText;
    static Dictionary<string, string>? localizedText;

    static LocalizedLanguage language;

    /// <summary>
    /// Numbers for the player are written as this language writes them: formatting without a culture does it. Whatever is stored, sent or read from a
    /// file names the invariant culture.
    /// </summary>
    public static LocalizedLanguage currentLanguage
    {
        get => language;
        set
        {
            language = value;
            CultureInfo.CurrentCulture = CultureOf(value);
        }
    }

    /// <summary>Raised after all open and cached views have changed to the new language.</summary>
    public static event Action? OnLocalizationChanged;

    /// <summary>Languages that use a dynamic font.</summary>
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

    /// <summary>Loads the table of a language and makes it the current one.</summary>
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
        UI.LocalizationChanged(newLanguage);
        OnLocalizationChanged?.Invoke();
    }

    /// <summary>In the order of the file.</summary>
    public static List<string> GetTokensBeginningWith(string prefix) =>
        [.. GetAllText(currentLanguage).Keys.Where(token => token.StartsWith(prefix, StringComparison.Ordinal))];

    public static string GetLevelAndClassString(int level, int classDefId) =>
        LevelAndKind(level, GetText("character_class_name_" + classDefId.ToString(CultureInfo.InvariantCulture)));

    /// <summary>"Lv 2 Ability", in the order that the language wants.</summary>
    public static string LevelAndKind(int level, string kind) =>
        GetText("ui_common_level_and_class").Replace("{LEVEL}", level.ToString(CultureInfo.InvariantCulture)).Replace("{CLASS_NAME}", kind);

    /// <summary>"Attack: 12". French writes a space before the colon, Chinese and Japanese have a colon of their own.</summary>
    public static string NameAndValue(string name, string value = "") => string.Format(GetText("ui_common_name_and_value"), name, value).TrimEnd(' ');

    /// <summary>The invariant culture with this language's separators; those of the system's own cultures depend on the system.</summary>
    static CultureInfo CultureOf(LocalizedLanguage language)
    {
        var (group, point) = language switch
        {
            LocalizedLanguage.French or LocalizedLanguage.Russian => (HardSpace, ","),
            LocalizedLanguage.German or LocalizedLanguage.Italian or LocalizedLanguage.Portuguese or LocalizedLanguage.Spanish => (".", ","),
            _ => (",", "."),
        };
        var culture = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        var numbers = culture.NumberFormat;
        numbers.NumberGroupSeparator = numbers.PercentGroupSeparator = group;
        numbers.NumberDecimalSeparator = numbers.PercentDecimalSeparator = point;
        return culture;
    }

    [StaticReset]
    public static void Reset()
    {
        englishLocalizedText = localizedText = null;
        currentLanguage = LocalizedLanguage.English;
        OnLocalizationChanged = null;
    }

    // The format of text tables: a heading line, then one text per line as "token;text". A text contains no semicolon; \n is a line break.

    const char DELIMITER = ';';

    /// <summary>The folder of the tables among the resources.</summary>
    public static string DataPath => "texts";

    public static string GetLanguagePath(LocalizedLanguage language) => $"{DataPath}/{language}.csv";

    public static void LoadLanguage(LocalizedLanguage language, bool forceReload)
    {
        if (englishLocalizedText is null || forceReload)
            englishLocalizedText = LoadLanguageFile(LocalizedLanguage.English);
        localizedText = language == LocalizedLanguage.English ? englishLocalizedText : LoadLanguageFile(language);
    }

    public static Dictionary<string, string> LoadLanguageFile(LocalizedLanguage language)
    {
        if (Resources.ReadText(GetLanguagePath(language)) is { } text)
            return ParseSingleCSV(text, language, true);
        Log.Error($"[Localization] Language file not found: {language}");
        return [];
    }

    /// <summary>When a token occurs twice, the first text is used; lines of any other form are skipped.</summary>
    public static Dictionary<string, string> ParseSingleCSV(string text, LocalizedLanguage language, bool unescape)
    {
        var texts = new Dictionary<string, string>(StringComparer.Ordinal);
        foreach (var line in text.Split(["\r\n", "\n"], StringSplitOptions.RemoveEmptyEntries).Skip(1))
        {
            var end = line.IndexOf(DELIMITER);
            if (end < 0 || line.IndexOf(DELIMITER, end + 1) >= 0)
                continue;
            var value = line[(end + 1)..];
            texts.TryAdd(line[..end], unescape ? value.Replace("\\n", "\n") : value);
        }
        return texts;
    }

    // Detects the system's language for the first start.

    /// <summary>
    /// System languages by their two-letter codes. Traditional Chinese has no table, so those players choose a language themselves.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, LocalizedLanguage> availableLanguages = new Dictionary<string, LocalizedLanguage>
    {
        ["en"] = LocalizedLanguage.English,
        ["fr"] = LocalizedLanguage.French,
        ["it"] = LocalizedLanguage.Italian,
        ["de"] = LocalizedLanguage.German,
        ["es"] = LocalizedLanguage.Spanish,
        ["zh-Hans"] = LocalizedLanguage.Chinese,
        ["ko"] = LocalizedLanguage.Korean,
        ["ja"] = LocalizedLanguage.Japanese,
        ["ru"] = LocalizedLanguage.Russian,
        ["pt"] = LocalizedLanguage.Portuguese,
    };

    /// <summary>Looks for the language itself, then for its parent languages: "zh-CN" uses simplified Chinese.</summary>
    public static bool TryGetSystemLanguage(CultureInfo culture, out LocalizedLanguage language)
    {
        for (; culture.Name.Length > 0; culture = culture.Parent)
        {
            if (availableLanguages.TryGetValue(culture.Name, out language))
                return true;
        }
        language = LocalizedLanguage.English;
        return false;
    }
}
