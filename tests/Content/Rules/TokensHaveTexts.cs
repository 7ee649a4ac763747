namespace Emberway.Tests.Content.Rules;

/// <summary>Every field whose name ends in "Token" names an existing text.</summary>
public sealed class TokensHaveTexts : Rule
{
    public override IEnumerable<string> Broken(WholeContent content) =>
        from entry in content.Values<string>()
        where entry.Field.EndsWith("token", StringComparison.OrdinalIgnoreCase) && entry.Value.Length > 0 && !content.Texts.Contains(entry.Value)
        select $"{entry.Place}: there is no text \"{entry.Value}\"";
}
