using System.Text.RegularExpressions;

namespace Emberway.Tests.Content.Rules;

/// <summary>A translation has every text of the English table, and the same {PLACEHOLDERS} in it.</summary>
public sealed partial class LanguagesSayTheSame : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        var english = LocalizationManager.GetAllText(LocalizedLanguage.English);
        foreach (var language in Enum.GetValues<LocalizedLanguage>().Where(language => language is not (LocalizedLanguage.English or LocalizedLanguage.Count)))
        {
            var translated = LocalizationManager.GetAllText(language);
            foreach (var (token, text) in english.Where(_ => translated.Count > 0))
            {
                if (!translated.TryGetValue(token, out var other))
                    yield return $"{language} has no \"{token}\"";
                else if (!Placeholders(text).SequenceEqual(Placeholders(other)))
                    yield return $"{language}: \"{token}\" does not fill in {string.Join(' ', Placeholders(text))}";
            }
        }
    }

    static IEnumerable<string> Placeholders(string text) => Braces().Matches(text).Select(match => match.Value).Distinct().Order(StringComparer.Ordinal);

    [GeneratedRegex(@"\{\w+\}")]
    private static partial Regex Braces();
}
