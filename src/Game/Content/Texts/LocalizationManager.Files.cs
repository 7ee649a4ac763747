namespace Emberway;

/// <summary>The text tables: a heading line, then a line a text, "token;text". A text holds no semicolon; \n breaks its line.</summary>
public static partial class LocalizationManager
{
    const char DELIMITER = ';';

    /// <summary>Where the tables lie among the resources.</summary>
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

    /// <summary>The first text of a token counts; lines of any other shape are passed over.</summary>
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
}
