using System.Runtime.InteropServices;

namespace Emberway.Tests.Engine;

static class Waves
{
    public static void Write(string path, short[] samples, int rate = 44100, short channels = 1)
    {
        using var file = new BinaryWriter(File.Create(path));
        file.Write("RIFF"u8);
        file.Write(36 + samples.Length * 2);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write(channels);
        file.Write(rate);
        file.Write(rate * channels * 2);
        file.Write((short)(channels * 2));
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(samples.Length * 2);
        file.Write(MemoryMarshal.AsBytes(samples.AsSpan()));
    }
}
