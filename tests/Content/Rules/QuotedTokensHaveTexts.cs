using System.Text.RegularExpressions;

namespace Emberway.Tests.Content.Rules;

/// <summary>Every text token that is quoted in code or templates has a text; otherwise the token itself would appear on the screen.</summary>
public sealed partial class QuotedTokensHaveTexts : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        var root = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(root, "Emberway.slnx")))
            root = Path.GetDirectoryName(root) ?? throw new DirectoryNotFoundException("The tests don't lie in the project");
        var files = Directory
            .EnumerateFiles(Path.Combine(root, "src/Game"), "*.cs", SearchOption.AllDirectories)
            .Where(file => !file.Contains("/obj/"))
            .Concat(Directory.EnumerateFiles(Path.Combine(root, "content"), "*.xml", SearchOption.AllDirectories));
        return from file in files
            from match in Tokens().Matches(File.ReadAllText(file))
            where !content.Texts.Contains(match.Groups[1].Value)
            select $"{Path.GetRelativePath(root, file)}: there is no text \"{match.Groups[1].Value}\"";
    }

    [GeneratedRegex(
        """
            "(ui_[A-Za-z0-9_]*[A-Za-z0-9])"
            """
    )]
    private static partial Regex Tokens();
}
