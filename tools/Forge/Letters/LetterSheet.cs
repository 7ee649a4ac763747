using System.Buffers.Binary;
using System.IO.Compression;
using System.Text;

namespace Emberway.Forge;

/// <summary>Packs letters into one sheet and writes it with its table.</summary>
public sealed class LetterSheet
{
    const int Width = 2048;
    readonly List<(Glyph Glyph, int X, int Y)> _places = [];
    readonly int _height;

    public LetterSheet(IEnumerable<Glyph> glyphs)
    {
        int x = 0,
            y = 0,
            row = 0;
        // Letters of equal height share a row, which saves space. A gap of one pixel keeps neighbours out of scaled letters.
        foreach (var glyph in glyphs.OrderByDescending(glyph => glyph.Height).ThenBy(glyph => glyph.Code))
        {
            if (x + glyph.Width > Width)
                (x, y, row) = (0, y + row + 1, 0);
            _places.Add((glyph, x, y));
            x += glyph.Width + 1;
            row = Math.Max(row, glyph.Height);
        }

        _height = y + row;
    }

    public string Table(FontRecipe font)
    {
        var text = new StringBuilder();
        text.Append($"{{\"size\":{font.Size},\"lineHeight\":{font.LineHeight},\"ascent\":{font.Size},\"glyphs\":{{");
        foreach (var (glyph, x, y) in _places.OrderBy(place => place.Glyph.Code))
            text.Append($"\"{glyph.Code}\":[{x},{y},{glyph.Width},{glyph.Height},{glyph.Left},{-glyph.Bottom - glyph.Height},{glyph.Advance}],");
        return text.Remove(text.Length - 1, 1).Append("}}\n").ToString();
    }

    /// <summary>
    /// One bit a pixel, with a palette of transparent and white: the file is small, and any decoder returns white letters on a transparent ground.
    /// </summary>
    public byte[] Png()
    {
        var stride = 1 + Width / 8;
        var rows = new byte[_height * stride];
        foreach (var (glyph, left, top) in _places)
            for (var y = 0; y < glyph.Height; y++)
            for (var x = 0; x < glyph.Width; x++)
                if (glyph.Ink(x, y))
                    rows[(top + y) * stride + 1 + (left + x) / 8] |= (byte)(0x80 >> (left + x) % 8);

        var png = new MemoryStream();
        png.Write([0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10]);
        var header = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(header, Width);
        BinaryPrimitives.WriteInt32BigEndian(header.AsSpan(4), _height);
        (header[8], header[9]) = (1, 3);
        Chunk(png, "IHDR", header);
        Chunk(png, "PLTE", [255, 255, 255, 255, 255, 255]);
        Chunk(png, "tRNS", [0, 255]);
        Chunk(png, "IDAT", Pack(rows));
        Chunk(png, "IEND", []);
        return png.ToArray();
    }

    static byte[] Pack(byte[] data)
    {
        var packed = new MemoryStream();
        using (var deflate = new ZLibStream(packed, CompressionLevel.Optimal))
            deflate.Write(data);
        return packed.ToArray();
    }

    static void Chunk(Stream png, string name, byte[] data)
    {
        byte[] named = [.. Encoding.ASCII.GetBytes(name), .. data];
        var number = new byte[4];
        BinaryPrimitives.WriteInt32BigEndian(number, data.Length);
        png.Write(number);
        png.Write(named);
        BinaryPrimitives.WriteUInt32BigEndian(number, Check(named));
        png.Write(number);
    }

    static uint Check(byte[] data)
    {
        var sum = uint.MaxValue;
        foreach (var value in data)
        {
            sum ^= value;
            for (var bit = 0; bit < 8; bit++)
                sum = sum >> 1 ^ ((sum & 1) != 0 ? 0xEDB88320 : 0);
        }

        return ~sum;
    }
}
