using System.Text.RegularExpressions;

namespace Emberway.Tests.Content.Rules;

/// <summary>The spaces that French sets inside numbers and before some marks, and Russian before a dash, don't break: no line begins with a colon.</summary>
public sealed partial class MarksStayWithTheirWords : Rule
{
    public override IEnumerable<string> Broken(WholeContent content) =>
        Loose(content, LocalizedLanguage.French, LooseInFrench()).Concat(Loose(content, LocalizedLanguage.Russian, LooseInRussian()));

    static IEnumerable<string> Loose(WholeContent content, LocalizedLanguage language, Regex space) =>
        from text in content.Tables[language]
        where space.IsMatch(text.Value)
        select $"{language}: \"{text.Key}\" has a space before a mark or inside a number that needs to be U+00A0";

    [GeneratedRegex(@" [:;!?»]|« |\d \d{3}(?!\d)")]
    private static partial Regex LooseInFrench();

    [GeneratedRegex(" —")]
    private static partial Regex LooseInRussian();
}
