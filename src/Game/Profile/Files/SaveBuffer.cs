using System.Buffers;

namespace Emberway;

/// <summary>Converts records to the bytes of their files. A run saves many times a minute, so all saves share the same buffers.</summary>
static class SaveBuffer
{
    const int StartSize = 1 << 17;

    static readonly ArrayBufferWriter<byte> plain = new(StartSize);
    static readonly ArrayBufferWriter<byte> encrypted = new(StartSize);

    /// <summary>The returned memory is valid until the next save.</summary>
    public static ReadOnlyMemory<byte> Write<T>(T data, bool encrypt, bool indent)
    {
        plain.ResetWrittenCount();
        Json.Write(plain, data, indent);
        if (!encrypt)
            return plain.WrittenMemory;
        encrypted.ResetWrittenCount();
        OV_StringExtension.Encrypt(plain.WrittenSpan, encrypted);
        return encrypted.WrittenMemory;
    }
}
