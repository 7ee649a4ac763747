namespace Emberway.Engine;

/// <summary>The head of a sound file.</summary>
public static class Wave
{
    /// <summary>Seconds that it lasts, without reading the samples.</summary>
    public static float ReadLength(string file)
    {
        using var reader = new BinaryReader(File.OpenRead(file));
        try
        {
            return ReadLength(reader) is { } seconds ? seconds : throw new ContentException(file, 0, "it is no sound in the WAV form");
        }
        catch (EndOfStreamException)
        {
            throw new ContentException(file, 0, "it ends before its samples begin");
        }
    }

    static float? ReadLength(BinaryReader reader)
    {
        if (!reader.ReadBytes(4).AsSpan().SequenceEqual("RIFF"u8))
            return null;
        reader.ReadUInt32();
        if (!reader.ReadBytes(4).AsSpan().SequenceEqual("WAVE"u8))
            return null;
        uint bytesASecond = 0;
        while (true)
        {
            var kind = reader.ReadUInt32();
            var length = reader.ReadUInt32();
            var next = reader.BaseStream.Position + length + length % 2;
            if (kind == Fourcc("data"u8))
                return bytesASecond == 0 ? null : Math.Min(length, reader.BaseStream.Length - reader.BaseStream.Position) / (float)bytesASecond;
            if (kind == Fourcc("fmt "u8))
            {
                reader.ReadUInt64();
                bytesASecond = reader.ReadUInt32();
            }
            reader.BaseStream.Position = next;
        }
    }

    static uint Fourcc(ReadOnlySpan<byte> letters) => BitConverter.ToUInt32(letters);
}
