using static System.MathF;

namespace Emberway.Forge;

public sealed partial class Picture
{
    public Picture Rect(int x, int y, int width, int height, Ink ink)
    {
        for (var j = y; j < y + height; j++)
        {
            for (var i = x; i < x + width; i++)
                this[i, j] = ink;
        }
        return this;
    }

    public Picture Frame(int x, int y, int width, int height, Ink ink) =>
        this.Rect(x, y, width, 1, ink).Rect(x, y + height - 1, width, 1, ink).Rect(x, y, 1, height, ink).Rect(x + width - 1, y, 1, height, ink);

    /// <summary>A filled rectangle whose corners are cut by some pixels.</summary>
    public Picture Plate(int x, int y, int width, int height, int cut, Ink ink)
    {
        for (var j = 0; j < height; j++)
        {
            var inset = Math.Max(0, cut - Math.Min(j, height - 1 - j));
            Rect(x + inset, y + j, width - 2 * inset, 1, ink);
        }
        return this;
    }

    /// <summary>
    /// A raised plate, as windows and buttons have: rim, lit top edge, face in two halves, heavy bottom edge.
    /// </summary>
    public Picture Bevel(int x, int y, int width, int height, Ramp ramp, int cut = 2, int heavy = 3) =>
        this.Plate(x, y, width, height, cut, ramp[0])
            .Plate(x + 1, y + 1, width - 2, height - 2, cut - 1, ramp[2])
            .Plate(x + 1, y + 1, width - 2, height - 2 - heavy, cut - 1, ramp[3])
            .Rect(x + 1 + cut, y + 1, width - 2 - 2 * cut, 1, ramp[5])
            .Rect(x + 2, y + 2, width - 4, (height - 2 - heavy) / 2 - 1, ramp[4]);

    public Picture Line(int x0, int y0, int x1, int y1, Ink ink)
    {
        var steps = Math.Max(Math.Abs(x1 - x0), Math.Abs(y1 - y0));
        for (var i = 0; i <= steps; i++)
        {
            var part = steps == 0 ? 0 : (float)i / steps;
            this[(int)Round(x0 + (x1 - x0) * part), (int)Round(y0 + (y1 - y0) * part)] = ink;
        }
        return this;
    }

    /// <summary>A filled oval; whole coordinates are pixel corners, so (8, 8, 4, 4) fills 8 x 8 pixels.</summary>
    public Picture Oval(float x, float y, float radiusX, float radiusY, Ink ink) =>
        Where((i, j) => Squared((i - x) / radiusX) + Squared((j - y) / radiusY) <= 1, ink);

    public Picture Ring(float x, float y, float outer, float inner, Ink ink) =>
        Where((i, j) => Squared(i - x) + Squared(j - y) is var d && d <= outer * outer && d > inner * inner, ink);

    /// <summary>Fills the polygon of the given corners.</summary>
    public Picture Polygon(Ink ink, params (float X, float Y)[] corners) =>
        Where(
            (x, y) =>
            {
                var inside = false;
                for (int i = 0, j = corners.Length - 1; i < corners.Length; j = i++)
                {
                    var (a, b) = (corners[i], corners[j]);
                    if (a.Y > y != b.Y > y && x < (b.X - a.X) * (y - a.Y) / (b.Y - a.Y) + a.X)
                        inside = !inside;
                }
                return inside;
            },
            ink
        );

    /// <summary>Inks every pixel whose centre passes the test.</summary>
    public Picture Where(Func<float, float, bool> test, Ink ink) => Paint((x, y) => test(x, y) ? ink : null);

    /// <summary>Calls the function with every pixel's centre and draws the ink that it returns; null leaves the pixel as it is.</summary>
    public Picture Paint(Func<float, float, Ink?> ink)
    {
        for (var y = 0; y < Height; y++)
        {
            for (var x = 0; x < Width; x++)
                pixels[y * Width + x] = ink(x + 0.5f, y + 0.5f) ?? pixels[y * Width + x];
        }
        return this;
    }

    /// <summary>Fills a rectangle with horizontal bands, one for each ink, from top to bottom.</summary>
    public Picture Steps(int x, int y, int width, int height, params Ink[] inks)
    {
        for (var j = 0; j < height; j++)
            Rect(x, y + j, width, 1, inks[j * inks.Length / height]);
        return this;
    }

    /// <summary>Draws a picture from rows of text: each letter is a pixel in the ink assigned to it; other letters are skipped.</summary>
    public Picture Letters(int x, int y, string rows, params (char Letter, Ink Ink)[] inks)
    {
        var lines = rows.Split('\n');
        for (var j = 0; j < lines.Length; j++)
        {
            for (var i = 0; i < lines[j].Length; i++)
            {
                foreach (var (letter, ink) in inks)
                {
                    if (letter == lines[j][i])
                        this[x + i, y + j] = ink;
                }
            }
        }
        return this;
    }

    static float Squared(float value) => value * value;
}
