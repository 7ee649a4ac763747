using System.Globalization;

namespace Emberway;

/// <summary>What the player's system speaks, for the first start.</summary>
public static partial class LocalizationManager
{
    /// <summary>System languages by their two letters. Traditional Chinese has no table: its readers choose for themselves.</summary>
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

    /// <summary>Looks the language up, then the languages it is a branch of: "zh-CN" is written in simplified letters.</summary>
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
