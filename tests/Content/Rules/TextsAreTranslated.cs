using System.Text.RegularExpressions;

namespace Emberway.Tests.Content.Rules;

/// <summary>Names and short texts may be the same as in English. Whole sentences must differ, and so must most of a table.</summary>
public sealed partial class TextsAreTranslated : Rule
{
    const int WordsOfASentence = 3;
    const int MostPercentAlike = 8;

    public override IEnumerable<string> Broken(WholeContent content)
    {
        var english = content.Tables[LocalizedLanguage.English];
        foreach (var (language, translated) in content.Translations)
        {
            var alike = english.Where(entry => translated.GetValueOrDefault(entry.Key) == entry.Value).ToList();
            foreach (var (token, _) in alike.Where(entry => Word().Count(entry.Value) >= WordsOfASentence))
                yield return $"{language}: \"{token}\" is still English";
            if (alike.Count * 100 > english.Count * MostPercentAlike)
                yield return $"{language}: {alike.Count} of {english.Count} texts are the English ones";
        }
    }

    [GeneratedRegex(@"(?<![{\w])[A-Za-z']{2,}\b")]
    private static partial Regex Word();
}
