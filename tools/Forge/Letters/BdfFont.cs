using System.Globalization;

namespace Emberway.Forge;

/// <summary>Reads bitmap fonts in the Glyph Bitmap Distribution Format (BDF).</summary>
public static class BdfFont
{
    public static IEnumerable<Glyph> Read(string path)
    {
        int code = 0,
            advance = 0,
            width = 0,
            height = 0,
            left = 0,
            bottom = 0;
        using var reader = new StreamReader(path);
        while (reader.ReadLine() is { } line)
        {
            if (line.StartsWith("ENCODING ", StringComparison.Ordinal))
                code = int.Parse(line.AsSpan(9), CultureInfo.InvariantCulture);
            else if (line.StartsWith("DWIDTH ", StringComparison.Ordinal))
                advance = Numbers(line)[0];
            else if (line.StartsWith("BBX ", StringComparison.Ordinal))
                (width, height, left, bottom) = Numbers(line) is [var w, var h, var l, var b]
                    ? (w, h, l, b)
                    : throw new InvalidDataException($"{path}: {line}");
            else if (line == "BITMAP")
                yield return new Glyph(code, advance, left, bottom, width, height, ReadRows(reader, width, height));
        }
    }

    static int[] Numbers(string line) =>
        Array.ConvertAll(line.Split(' ', StringSplitOptions.RemoveEmptyEntries)[1..], text => int.Parse(text, CultureInfo.InvariantCulture));

    static ulong[] ReadRows(StreamReader reader, int width, int height)
    {
        var rows = new ulong[height];
        for (var y = 0; y < height; y++)
        {
            var text = reader.ReadLine() ?? "";
            var bits = ulong.Parse(text, NumberStyles.HexNumber, CultureInfo.InvariantCulture);
            for (var x = 0; x < width; x++)
                rows[y] |= (bits >> text.Length * 4 - 1 - x & 1) << x;
        }

        return rows;
    }
}
