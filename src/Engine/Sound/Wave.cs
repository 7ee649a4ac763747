/*
 * Locates the samples in a WAV file without loading them. Read walks the chunks up to the data,
 * and ReadHeader turns its null, or an early end of the file, into a ContentException.
 */
namespace Emberway.Engine;

/// <summary>The position and format of the samples in a sound file: 16 bits each, with interleaved channels.</summary>
public readonly record struct Wave(int Rate, int Channels, long Start, int Frames)
{
    public float Seconds => (float)Frames / Rate;

    /// <summary>Reads only the file's header.</summary>
    public static Wave ReadHeader(string file)
    {
        using var reader = new BinaryReader(File.OpenRead(file));
        try
        {
            return Read(reader) ?? throw new ContentException(file, 0, "it is no sound in the WAV form with 16 bits a sample");
        }
        catch (EndOfStreamException)
        {
            throw new ContentException(file, 0, "it ends before its samples begin");
        }
    }

    static Wave? Read(BinaryReader reader)
    {
        if (!Is(reader.ReadUInt32(), "RIFF"u8) || reader.ReadUInt32() == 0 || !Is(reader.ReadUInt32(), "WAVE"u8))
            return null;
        var (rate, channels) = (0, 0);
        while (true)
        {
            var kind = reader.ReadUInt32();
            var length = reader.ReadUInt32();
            var start = reader.BaseStream.Position;
            // Zero channels means that no format came before the data. The length is capped at
            // what the file holds, and a partial frame is dropped: 1001 bytes in stereo give 250
            // frames.
            if (Is(kind, "data"u8))
                return channels == 0 ? null : new Wave(rate, channels, start, (int)(Math.Min(length, reader.BaseStream.Length - start) / (2 * channels)));
            if (Is(kind, "fmt "u8))
            {
                var plain = reader.ReadUInt16() is 1 or 0xFFFE;
                (channels, rate) = (reader.ReadUInt16(), reader.ReadInt32());
                // Skips the byte rate and block size to reach the bits per sample.
                reader.BaseStream.Position += 6;
                if (!plain || channels is not (1 or 2) || rate < 1 || reader.ReadUInt16() != 16)
                    return null;
            }
            // Chunks are padded to even lengths, so one of 5 bytes takes 6. Counting from start
            // also skips any unread rest of the format.
            reader.BaseStream.Position = start + length + length % 2;
        }
    }

    static bool Is(uint kind, ReadOnlySpan<byte> letters) => kind == BitConverter.ToUInt32(letters);
}
