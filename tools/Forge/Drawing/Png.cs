/*
 * Encodes pixels as a PNG in memory: both public methods hand rows of 8-bit samples to Write,
 * which puts the signature and the chunks IHDR, IDAT and IEND one after another and returns the
 * bytes.
 */
using System.Buffers.Binary;
using System.IO.Compression;
using System.IO.Hashing;

namespace Emberway.Forge;

/// <summary>Writes PNG files, with one byte a pixel for indexed sheets and four for all others.</summary>
public static class Png
{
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
                // Turns 0xaarrggbb into the file's order of red, green, blue, alpha: 0xff1a0f1e
                // becomes the bytes 1a 0f 1e ff.
                BinaryPrimitives.WriteUInt32BigEndian(pixels.AsSpan((y * picture.Width + x) * 4), colour << 8 | colour >> 24);
            }
        }
        return Write(picture.Width, picture.Height, 6, 4, pixels);
    }

    static byte[] Write(int width, int height, byte type, int bytes, byte[] pixels)
    {
        using var file = new MemoryStream();
        file.Write([137, 80, 78, 71, 13, 10, 26, 10]);
        // The last three bytes stay 0: standard compression, standard filtering and no
        // interlacing.
        var head = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(head, width);
        BinaryPrimitives.WriteInt32BigEndian(head.AsSpan(4), height);
        head[8] = 8;
        head[9] = type;
        Chunk(file, "IHDR"u8, head);
        using var data = new MemoryStream();
        // Must be closed before ToArray, since closing writes out the rest of the packed data.
        using (var packed = new ZLibStream(data, CompressionLevel.Optimal, true))
        {
            for (var y = 0; y < height; y++)
            {
                // Every row starts with its filter type; 0 means that the samples are stored as
                // they are.
                packed.WriteByte(0);
                packed.Write(pixels, y * width * bytes, width * bytes);
            }
        }
        Chunk(file, "IDAT"u8, data.ToArray());
        Chunk(file, "IEND"u8, []);
        return file.ToArray();
    }

    static void Chunk(MemoryStream file, ReadOnlySpan<byte> name, ReadOnlySpan<byte> data)
    {
        Span<byte> number = stackalloc byte[4];
        BinaryPrimitives.WriteInt32BigEndian(number, data.Length);
        file.Write(number);
        file.Write(name);
        file.Write(data);
        // The checksum covers the name and the data, but not the length.
        var sum = new Crc32();
        sum.Append(name);
        sum.Append(data);
        BinaryPrimitives.WriteUInt32BigEndian(number, sum.GetCurrentHashAsUInt32());
        file.Write(number);
    }
}
