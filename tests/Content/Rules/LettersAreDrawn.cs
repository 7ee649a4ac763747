using Emberway.Engine;

namespace Emberway.Tests.Content.Rules;

/// <summary>Any text may shrink into any font, so every font has every letter of every table.</summary>
public sealed class LettersAreDrawn : Rule
{
    public override IEnumerable<string> Broken(WholeContent content) =>
        from font in Resources.LoadAll<BitmapFont>("Fonts")
        from table in content.Tables
        from entry in table.Value
        from letter in entry.Value
        where letter is not ('\n' or '\u00AD') && !font.Has(letter)
        select $"{table.Key}: the font {font.Name} has no '{letter}' (U+{(int)letter:X4}) for \"{entry.Key}\"";
}
