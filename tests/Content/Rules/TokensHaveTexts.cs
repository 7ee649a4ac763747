namespace Emberway.Tests.Content.Rules;

/// <summary>Fields that end in "Token" name a text.</summary>
public sealed class TokensHaveTexts : Rule
{
    public override IEnumerable<string> Broken(WholeContent content) =>
        from entry in content.Values<string>()
        where entry.Field.EndsWith("token", StringComparison.OrdinalIgnoreCase) && entry.Value.Length > 0 && !content.Texts.Contains(entry.Value)
        select $"{entry.Place}: there is no text \"{entry.Value}\"";
}
