using System.Buffers.Binary;
using System.Text;

namespace Emberway.Forge;

public static class WaveFile
{
    /// <summary>Writes 16-bit samples; the channels are interleaved.</summary>
    public static byte[] Write(int rate, params float[][] channels)
    {
        var size = channels[0].Length * channels.Length * 2;
        var file = new byte[44 + size];
        Encoding.ASCII.GetBytes("RIFF....WAVEfmt ", file);
        BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(4), 36 + size);
        BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(16), 16);
        BinaryPrimitives.WriteInt16LittleEndian(file.AsSpan(20), 1);
        BinaryPrimitives.WriteInt16LittleEndian(file.AsSpan(22), (short)channels.Length);
        BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(24), rate);
        BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(28), rate * channels.Length * 2);
        BinaryPrimitives.WriteInt16LittleEndian(file.AsSpan(32), (short)(channels.Length * 2));
        BinaryPrimitives.WriteInt16LittleEndian(file.AsSpan(34), 16);
        Encoding.ASCII.GetBytes("data", file.AsSpan(36));
        BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(40), size);
        var place = 44;
        for (var i = 0; i < channels[0].Length; i++)
        {
            foreach (var channel in channels)
            {
                BinaryPrimitives.WriteInt16LittleEndian(file.AsSpan(place), (short)Math.Round(Math.Clamp(channel[i], -1, 1) * short.MaxValue));
                place += 2;
            }
        }

        return file;
    }
}
