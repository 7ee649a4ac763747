using static System.MathF;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>The game's title in golden letters that glow from below.</summary>
static class Title
{
    const int High = 22;
    const int Margin = 3;

    public static Picture Draw(string text)
    {
        var letters = text.Select(Letter).ToArray();
        var word = new Picture(letters.Sum(letter => letter.Width + 1) - 1 + 2 * Margin, High + 2 * Margin + 1);
        var x = Margin;
        foreach (var letter in letters)
        {
            word.Stamp(letter, x, Margin);
            x += letter.Width + 1;
        }
        return Rim(Gild(word));
    }

    /// <summary>Turns a flat mask into shining metal: bright upper edges, dark lower ones, and warmer colours towards the bottom.</summary>
    static Picture Gild(Picture mask)
    {
        var gilded = mask.Copy();
        for (var y = 0; y < mask.Height; y++)
        {
            for (var x = 0; x < mask.Width; x++)
            {
                if (mask[x, y].IsNone)
                    continue;
                var part = (y - Margin) / (float)High;
                var face =
                    part < 0.3f ? Gold[5]
                    : part < 0.52f ? Gold[4]
                    : part < 0.76f ? Fire[3]
                    : Fire[2];
                gilded[x, y] =
                    mask[x, y - 1].IsNone ? Ink.White
                    : mask[x, y + 1].IsNone ? Fire[1]
                    : face;
            }
        }
        return gilded;
    }

    static Picture Rim(Picture word)
    {
        var rimmed = word.Outline(0x4a1638).Outline(0x1a0f1e);
        var raised = new Picture(rimmed.Width, rimmed.Height);
        for (var y = 0; y < rimmed.Height; y++)
        {
            for (var x = 0; x < rimmed.Width; x++)
            {
                if (!rimmed[x, y].IsNone)
                    raised[x, y + 1] = 0x1a0f1e;
            }
        }
        return raised.Stamp(rimmed, 0, 0);
    }

    static Picture Letter(char letter)
    {
        var ink = Ink.White;
        switch (letter)
        {
            case 'E':
                return Stem(15)
                    .Rect(2, 0, 12, 4, ink)
                    .Rect(12, 0, 2, 6, ink)
                    .Rect(2, 9, 9, 3, ink)
                    .Rect(9, 7, 2, 7, ink)
                    .Rect(2, 18, 13, 4, ink)
                    .Rect(13, 15, 2, 7, ink);
            case 'M':
                return Stem(22)
                    .Rect(15, 0, 5, High, ink)
                    .Serif(13, 9)
                    .Serif(13, 9, false)
                    .Polygon(ink, (2, 0), (8, 0), (12, 11), (16, 0), (18, 0), (12.5f, 18), (10.5f, 18));
            case 'B':
                return Stem(16).Bowl(4, 0, 11, 12).Bowl(4, 10, 12, 12);
            case 'R':
                return Stem(17).Bowl(4, 0, 12, 13).Polygon(ink, (7, 11), (11, 11), (17, 22), (11, 22)).Rect(11, 20, 6, 2, ink);
            case 'W':
                return new Picture(23, High)
                    .Serif(0, 8)
                    .Serif(15, 8)
                    .Polygon(ink, (1, 0), (6.5f, 0), (9, 13), (11.5f, 3), (14, 13), (17.5f, 0), (21, 0), (15.5f, 22), (12.5f, 22), (11, 14), (9, 22), (6, 22));
            case 'A':
                return new Picture(19, High)
                    .Serif(0, 7, false)
                    .Serif(12, 7, false)
                    .Polygon(ink, (8, 0), (12, 0), (18, 22), (12.5f, 22), (9, 7), (5, 22), (1, 22))
                    .Rect(5, 13, 9, 3, ink);
            default:
                return new Picture(18, High)
                    .Serif(0, 7)
                    .Serif(11, 7)
                    .Polygon(ink, (1, 0), (6.5f, 0), (9.5f, 8), (13, 0), (17, 0), (11.5f, 12), (11.5f, 22), (6.5f, 22), (6.5f, 12))
                    .Serif(5, 8, false);
        }
    }

    static Picture Stem(int width) => new Picture(width, High).Rect(2, 0, 5, High, Ink.White).Serif(0, 9).Serif(0, 9, false);

    static Picture Serif(this Picture letter, int x, int width, bool top = true) => letter.Rect(x, top ? 0 : High - 2, width, 2, Ink.White);

    /// <summary>The round part of a B or an R, with its hole.</summary>
    static Picture Bowl(this Picture letter, int x, int y, int width, int height)
    {
        bool Inside(float i, float j, float inset)
        {
            var (radius, middle) = (height / 2f - inset, y + height / 2f);
            var right = x + width - inset - radius;
            return Abs(j - middle) < radius && i > x - 1 && (i < right || (i - right) * (i - right) + (j - middle) * (j - middle) < radius * radius);
        }
        return letter.Where((i, j) => Inside(i, j, 0) && !(Inside(i, j, 3.4f) && i > x + 2.5f), Ink.White);
    }
}
