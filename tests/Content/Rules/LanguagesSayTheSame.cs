using System.Text.RegularExpressions;

namespace Emberway.Tests.Content.Rules;

/// <summary>Every language has the same texts as the English table, with the same {PLACEHOLDERS} and colour tags.</summary>
public sealed partial class LanguagesSayTheSame : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        var english = content.Tables[LocalizedLanguage.English];
        foreach (var (language, translated) in content.Translations)
        {
            foreach (var (token, text) in english)
            {
                if (!translated.TryGetValue(token, out var other) || other == "" && text != "")
                    yield return $"{language} has no \"{token}\"";
                else if (!Marks(text).SequenceEqual(Marks(other)))
                    yield return $"{language}: \"{token}\" has [{string.Join(' ', Marks(other))}] for [{string.Join(' ', Marks(text))}]";
            }
            foreach (var token in translated.Keys.Except(english.Keys))
                yield return $"{language} has \"{token}\", and English has not";
        }
    }

    static IEnumerable<string> Marks(string text) => Mark().Matches(text).Select(match => match.Value).Distinct().Order(StringComparer.Ordinal);

    [GeneratedRegex(@"\{\w+\}|\[(-|[0-9a-fA-F]+)\]")]
    private static partial Regex Mark();
}
