using System.Buffers.Binary;
using System.IO.Compression;

namespace Emberway.Forge;

/// <summary>Writes PNG files: one grey byte a pixel for indexed sheets, four for the rest.</summary>
public static class Png
{
    private static readonly uint[] Table = MakeTable();

    public static byte[] Grey(int width, int height, byte[] pixels) => Write(width, height, 0, 1, pixels);

    public static byte[] Colour(Picture picture)
    {
        var pixels = new byte[picture.Width * picture.Height * 4];
        for (var y = 0; y < picture.Height; y++)
        {
            var row = picture.Row(y);
            for (var x = 0; x < row.Length; x++)
            {
                var colour = row[x].Colour;
                BinaryPrimitives.WriteUInt32BigEndian(pixels.AsSpan((y * picture.Width + x) * 4), colour << 8 | colour >> 24);
            }
        }
        return Write(picture.Width, picture.Height, 6, 4, pixels);
    }

    private static byte[] Write(int width, int height, byte type, int bytes, byte[] pixels)
    {
        using var file = new MemoryStream();
        file.Write([137, 80, 78, 71, 13, 10, 26, 10]);
        var head = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(head, width);
        BinaryPrimitives.WriteInt32BigEndian(head.AsSpan(4), height);
        head[8] = 8;
        head[9] = type;
        Chunk(file, "IHDR"u8, head);
        using var data = new MemoryStream();
        using (var packed = new ZLibStream(data, CompressionLevel.Optimal, true))
        {
            for (var y = 0; y < height; y++)
            {
                packed.WriteByte(0);
                packed.Write(pixels, y * width * bytes, width * bytes);
            }
        }
        Chunk(file, "IDAT"u8, data.ToArray());
        Chunk(file, "IEND"u8, []);
        return file.ToArray();
    }

    private static void Chunk(MemoryStream file, ReadOnlySpan<byte> name, ReadOnlySpan<byte> data)
    {
        Span<byte> number = stackalloc byte[4];
        BinaryPrimitives.WriteInt32BigEndian(number, data.Length);
        file.Write(number);
        file.Write(name);
        file.Write(data);
        BinaryPrimitives.WriteUInt32BigEndian(number, ~Sum(Sum(uint.MaxValue, name), data));
        file.Write(number);
    }

    private static uint Sum(uint sum, ReadOnlySpan<byte> data)
    {
        foreach (var value in data)
            sum = sum >> 8 ^ Table[(sum ^ value) & 255];
        return sum;
    }

    private static uint[] MakeTable()
    {
        var table = new uint[256];
        for (var i = 0u; i < 256; i++)
        {
            var value = i;
            for (var bit = 0; bit < 8; bit++)
                value = (value & 1) != 0 ? value >> 1 ^ 0xEDB88320 : value >> 1;
            table[i] = value;
        }
        return table;
    }
}
