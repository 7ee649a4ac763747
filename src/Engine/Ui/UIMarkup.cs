using System.Globalization;

namespace Emberway.Engine;

/// <summary>
/// Markup in texts: "[rrggbb]" starts a colour and "[-]" ends it; "[aa]" sets the alpha of all that follows, up to the next such tag.
/// </summary>
public static class UIMarkup
{
    public readonly record struct Tag(int Length, bool Ends, Color? Color, float? Alpha);

    /// <summary>The tag that starts at the index; its length is 0 if there is none.</summary>
    public static Tag At(ReadOnlySpan<char> text, int index)
    {
        if (index >= text.Length || text[index] != '[')
            return default;
        var length = text[index..].IndexOf(']');
        var inside = length > 0 ? text.Slice(index + 1, length - 1) : default;
        if (inside is "-")
            return new Tag(3, true, null, null);
        if (inside.Length == 2 && byte.TryParse(inside, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var alpha))
            return new Tag(4, false, null, alpha / 255f);
        if (inside.Length == 6 && inside[0] != '#' && Engine.Color.TryParseHex(inside, out var color))
            return new Tag(8, false, color, null);
        return default;
    }

    public static string Strip(string text)
    {
        if (!text.Contains('['))
            return text;
        var plain = new System.Text.StringBuilder(text.Length);
        for (var i = 0; i < text.Length; )
        {
            if (At(text, i) is { Length: > 0 } tag)
                i += tag.Length;
            else
                plain.Append(text[i++]);
        }
        return plain.ToString();
    }
}
