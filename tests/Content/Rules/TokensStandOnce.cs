using Emberway.Engine;

namespace Emberway.Tests.Content.Rules;

/// <summary>The game silently ignores a token's second line, and a line with a semicolon in its text.</summary>
public sealed class TokensStandOnce : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        foreach (var language in content.Tables.Keys)
        {
            var seen = new HashSet<string>();
            foreach (var line in (Resources.ReadText(LocalizationManager.GetLanguagePath(language)) ?? "").Split('\n', StringSplitOptions.RemoveEmptyEntries))
            {
                if (line.Split(';') is not [var token, _])
                    yield return $"{language}: \"{line}\" is not a token and a text";
                else if (!seen.Add(token))
                    yield return $"{language}: \"{token}\" stands twice";
            }
        }
    }
}
