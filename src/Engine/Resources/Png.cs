using System.Buffers.Binary;
using System.IO.Compression;
using System.IO.Hashing;

namespace Emberway.Engine;

/// <summary>
/// Reads and writes the images that the game's tools create: eight bits for each channel, or font sheets with one bit for each pixel; not interlaced.
/// </summary>
public static class Png
{
    const int HeaderLength = 33;
    const int LongestSide = 16384;

    static ReadOnlySpan<byte> Signature => [137, 80, 78, 71, 13, 10, 26, 10];

    /// <param name="Letters">One bit for each pixel: white or transparent.</param>
    public readonly record struct Header(int Width, int Height, int Channels, bool Indexed, bool Letters = false);

    /// <summary>Reads the size and type without the pixels.</summary>
    public static Header ReadHeader(string file)
    {
        Span<byte> head = stackalloc byte[HeaderLength];
        using var stream = File.OpenRead(file);
        if (stream.ReadAtLeast(head, HeaderLength, false) < HeaderLength)
            throw new ContentException(file, 0, "it is no PNG picture");
        return ReadHeader(head, file);
    }

    static Header ReadHeader(ReadOnlySpan<byte> data, string file)
    {
        if (data.Length < HeaderLength || !data.StartsWith(Signature) || !data[12..].StartsWith("IHDR"u8))
            throw new ContentException(file, 0, "it is no PNG picture");
        var width = BinaryPrimitives.ReadInt32BigEndian(data[16..]);
        var height = BinaryPrimitives.ReadInt32BigEndian(data[20..]);
        if (width is < 1 or > LongestSide || height is < 1 or > LongestSide)
            throw new ContentException(file, 0, $"its size of {width} x {height} can't be used");
        var channels = (depth: data[24], kind: data[25], interlaced: data[28]) switch
        {
            (8, 0, 0) => 1,
            (8, 2, 0) => 3,
            (8, 6, 0) => 4,
            (1, 3, 0) => 0,
            _ => throw new ContentException(file, 0, "it must have 8 bits a channel, grey, RGB or RGBA, and no interlacing"),
        };
        return channels == 0 ? new Header(width, height, 1, Indexed: false, Letters: true) : new Header(width, height, channels, channels == 1);
    }

    public static Pixels Read(string file) => Read(File.ReadAllBytes(file), file);

    /// <param name="name">Where the data comes from, for messages.</param>
    public static Pixels Read(byte[] data, string name)
    {
        var header = ReadHeader(data, name);
        return Expand(header, Unpack(header, data, name));
    }

    /// <summary>The rows of a font sheet as they are stored: one bit for each pixel, the highest bit first. Null for other images.</summary>
    public static byte[]? ReadLetters(string file)
    {
        var data = File.ReadAllBytes(file);
        var header = ReadHeader(data, file);
        return header.Letters ? Unpack(header, data, file) : null;
    }

    static byte[] Unpack(Header header, byte[] data, string file)
    {
        try
        {
            return Unpack(header, data);
        }
        catch (Exception error) when (error is InvalidDataException or EndOfStreamException or ArgumentOutOfRangeException or OverflowException)
        {
            throw new ContentException(file, 0, "it is damaged: " + error.Message);
        }
    }

    /// <summary>The raw rows, with the compression filters removed.</summary>
    static byte[] Unpack(Header header, byte[] data)
    {
        using var packed = new MemoryStream(data.Length);
        for (var at = 8; at + 12 <= data.Length; )
        {
            var length = BinaryPrimitives.ReadInt32BigEndian(data.AsSpan(at));
            if (data.AsSpan(at + 4).StartsWith("IDAT"u8))
                packed.Write(data.AsSpan(at + 8, length));
            at = checked(at + 12 + Math.Max(length, 0));
        }
        packed.Position = 0;

        var stride = header.Letters ? (header.Width + 7) / 8 : header.Width * header.Channels;
        var rows = new byte[stride * header.Height];
        using var stream = new ZLibStream(packed, CompressionMode.Decompress);
        Span<byte> above = new byte[stride];
        for (var y = 0; y < header.Height; y++)
        {
            var filter = stream.ReadByte();
            var row = rows.AsSpan(y * stride, stride);
            stream.ReadExactly(row);
            Unfilter(filter, row, above, header.Channels);
            above = row;
        }
        return rows;
    }

    static void Unfilter(int filter, Span<byte> row, ReadOnlySpan<byte> above, int step)
    {
        switch (filter)
        {
            case 0:
                return;
            case 1:
                for (var i = step; i < row.Length; i++)
                    row[i] += row[i - step];
                return;
            case 2:
                for (var i = 0; i < row.Length; i++)
                    row[i] += above[i];
                return;
            case 3:
                for (var i = 0; i < row.Length; i++)
                    row[i] += (byte)(((i < step ? 0 : row[i - step]) + above[i]) / 2);
                return;
            case 4:
                for (var i = 0; i < row.Length; i++)
                    row[i] += i < step ? above[i] : Nearest(row[i - step], above[i], above[i - step]);
                return;
            default:
                throw new InvalidDataException($"unknown row filter {filter}");
        }
    }

    static byte Nearest(int left, int up, int corner)
    {
        var (toLeft, toUp, toCorner) = (Math.Abs(up - corner), Math.Abs(left - corner), Math.Abs(left + up - 2 * corner));
        return (byte)(
            toLeft <= toUp && toLeft <= toCorner ? left
            : toUp <= toCorner ? up
            : corner
        );
    }

    static Pixels Expand(Header header, byte[] rows)
    {
        if (header.Channels == 4)
            return new Pixels(header.Width, header.Height, rows);
        if (header.Letters)
            return ExpandLetters(header, rows);
        var data = new byte[header.Width * header.Height * 4];
        for (int from = 0, to = 0; to < data.Length; from += header.Channels, to += 4)
        {
            data[to] = rows[from];
            data[to + 1] = rows[header.Indexed ? from : from + 1];
            data[to + 2] = rows[header.Indexed ? from : from + 2];
            data[to + 3] = 255;
        }
        return new Pixels(header.Width, header.Height, data);
    }

    static Pixels ExpandLetters(Header header, byte[] rows)
    {
        var pixels = new Pixels(header.Width, header.Height);
        var stride = (header.Width + 7) / 8;
        for (var i = 0; i < header.Width * header.Height; i++)
        {
            var (y, x) = Math.DivRem(i, header.Width);
            if ((rows[y * stride + x / 8] & 0x80 >> x % 8) != 0)
                pixels.Data.AsSpan(i * 4, 4).Fill(255);
        }
        return pixels;
    }

    public static void Write(string file, Pixels pixels)
    {
        using var stream = File.Create(file);
        stream.Write(Signature);
        Span<byte> head = stackalloc byte[13];
        BinaryPrimitives.WriteInt32BigEndian(head, pixels.Width);
        BinaryPrimitives.WriteInt32BigEndian(head[4..], pixels.Height);
        (head[8], head[9]) = (8, 6);
        WriteChunk(stream, "IHDR"u8, head);

        using var packed = new MemoryStream();
        using (var zip = new ZLibStream(packed, CompressionLevel.Fastest, true))
        {
            for (var y = 0; y < pixels.Height; y++)
            {
                zip.WriteByte(0);
                zip.Write(pixels.Data, y * pixels.Width * 4, pixels.Width * 4);
            }
        }
        WriteChunk(stream, "IDAT"u8, packed.GetBuffer().AsSpan(0, (int)packed.Length));
        WriteChunk(stream, "IEND"u8, []);
    }

    static void WriteChunk(Stream stream, ReadOnlySpan<byte> kind, ReadOnlySpan<byte> data)
    {
        Span<byte> number = stackalloc byte[4];
        BinaryPrimitives.WriteInt32BigEndian(number, data.Length);
        stream.Write(number);
        stream.Write(kind);
        stream.Write(data);
        var sum = new Crc32();
        sum.Append(kind);
        sum.Append(data);
        BinaryPrimitives.WriteUInt32BigEndian(number, sum.GetCurrentHashAsUInt32());
        stream.Write(number);
    }
}
