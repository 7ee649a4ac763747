using System.Numerics;

namespace Emberway.Engine;

/// <summary>
/// The letters in use, plain and outlined, side by side on small pages: a label with its outline is one batch, and the sheets
/// of all languages never reach the graphics card.
/// </summary>
static class UILetters
{
    const int PageSize = 512;

    static readonly Dictionary<Key, Letter> letters = [];
    static Pixels pixels = null!;
    static Texture? page;
    static int penX;
    static int penY;
    static int rowHeight;

    /// <summary>A letter thickened by so many pixels to all sides; (0, 0) is the letter itself.</summary>
    readonly record struct Key(BitmapFont Font, int Code, int GrowX, int GrowY, bool Corners);

    /// <param name="Left">From the pen to the left edge.</param>
    /// <param name="Top">From the baseline up to the upper edge.</param>
    public readonly record struct Letter(Texture? Page, Rect Source, int Left, int Top);

    public static Letter Find(BitmapFont font, int code, int growX = 0, int growY = 0, bool corners = false)
    {
        var key = new Key(font, code, growX, growY, corners);
        if (!letters.TryGetValue(key, out var letter))
            letters[key] = letter = Draw(key);
        return letter;
    }

    static Letter Draw(in Key key)
    {
        var glyph = key.Font.Find(key.Code);
        if (glyph.Width == 0 || glyph.Height == 0)
            return default;
        var (width, height) = (glyph.Width + 2 * key.GrowX, glyph.Height + 2 * key.GrowY);
        var (left, top) = MakeRoom(width, height);
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                if (Covered(key, glyph, x - key.GrowX, y - key.GrowY))
                    pixels.Data.AsSpan(((top + y) * PageSize + left + x) * 4, 4).Fill(255);
            }
        }
        // The page is handed over anew before it is drawn next.
        page!.Dispose();
        return new Letter(page, new Rect(left, top, width, height), glyph.Left - key.GrowX, key.GrowY - glyph.Top);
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

    static (int X, int Y) MakeRoom(int width, int height)
    {
        if (penX + width > PageSize)
            (penX, penY, rowHeight) = (0, penY + rowHeight + 1, 0);
        if (page is null || penY + height > PageSize)
        {
            var fresh = pixels = new Pixels(PageSize, PageSize);
            page = new Texture("letters", PageSize, PageSize, () => fresh);
            (penX, penY, rowHeight) = (0, 0, 0);
        }
        var place = (penX, penY);
        penX += width + 1;
        rowHeight = Math.Max(rowHeight, height);
        return place;
    }

    public static void Reset()
    {
        foreach (var old in letters.Values.Select(letter => letter.Page).Distinct())
            old?.Dispose();
        letters.Clear();
        page = null;
        (penX, penY, rowHeight) = (0, 0, 0);
    }
}
