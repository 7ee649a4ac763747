using System.Text.RegularExpressions;

namespace Emberway.Tests.Content.Rules;

/// <summary>Every text token that is quoted in code or templates has a text; otherwise the token itself would appear on the screen.</summary>
public sealed partial class QuotedTokensHaveTexts : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        var files = SourceFiles.Concat(Directory.EnumerateFiles(Path.Combine(Root, "content"), "*.xml", SearchOption.AllDirectories));
        return from file in files
            from match in Tokens().Matches(File.ReadAllText(file))
            where !content.Texts.Contains(match.Groups[1].Value)
            select $"{Path.GetRelativePath(Root, file)}: there is no text \"{match.Groups[1].Value}\"";
    }

    [GeneratedRegex(
        """
            "(ui_[A-Za-z0-9_]*[A-Za-z0-9])"
            """
    )]
    private static partial Regex Tokens();
}
