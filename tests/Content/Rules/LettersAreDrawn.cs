using Emberway.Engine;

namespace Emberway.Tests.Content.Rules;

/// <summary>Any text may be shown in any font when it has to shrink, so every font needs every letter of every table.</summary>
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
