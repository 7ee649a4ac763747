namespace Emberway.Engine;

/// <summary>
/// The letters in use, plain and outlined, each as a small image of its own: the sheets of all languages are never loaded to the graphics card.
/// </summary>
static class UILetters
{
    static readonly Dictionary<Key, Letter> letters = [];

    /// <summary>A letter thickened by that many pixels on all sides; (0, 0) is the plain letter.</summary>
    readonly record struct Key(BitmapFont Font, int Code, int GrowX, int GrowY, bool Corners);

    /// <param name="Left">The distance from the pen to the left edge.</param>
    /// <param name="Top">The distance from the baseline up to the upper edge.</param>
    public readonly record struct Letter(Texture? Picture, int Left, int Top);

    public static Letter Find(BitmapFont font, int code, int growX = 0, int growY = 0, bool corners = false)
    {
        var key = new Key(font, code, growX, growY, corners && growX + growY > 0);
        if (!letters.TryGetValue(key, out var letter))
            letters[key] = letter = Make(key);
        return letter;
    }

    static Letter Make(Key key)
    {
        var glyph = key.Font.Find(key.Code);
        if (glyph.Width == 0 || glyph.Height == 0)
            return default;
        var picture = new Texture($"{key.Font.Name} {(char)key.Code}", glyph.Width + 2 * key.GrowX, glyph.Height + 2 * key.GrowY, () => Draw(key));
        return new Letter(picture, glyph.Left - key.GrowX, key.GrowY - glyph.Top);
    }

    static Pixels Draw(in Key key)
    {
        var glyph = key.Font.Find(key.Code);
        var pixels = new Pixels(glyph.Width + 2 * key.GrowX, glyph.Height + 2 * key.GrowY);
        for (var i = 0; i < pixels.Width * pixels.Height; i++)
        {
            if (Covered(key, glyph, i % pixels.Width - key.GrowX, i / pixels.Width - key.GrowY))
                pixels.Data.AsSpan(i * 4, 4).Fill(255);
        }
        return pixels;
    }

    static bool Covered(in Key key, in BitmapFont.Glyph glyph, int x, int y)
    {
        for (var dy = -key.GrowY; dy <= key.GrowY; dy++)
        {
            for (var dx = -key.GrowX; dx <= key.GrowX; dx++)
            {
                if ((key.Corners || dx == 0 || dy == 0) && key.Font.Ink(glyph, x + dx, y + dy))
                    return true;
            }
        }
        return false;
    }

    public static void Reset()
    {
        foreach (var letter in letters.Values)
            letter.Picture?.Dispose();
        letters.Clear();
    }
}
