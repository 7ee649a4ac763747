using System.Text.Json;

namespace Emberway.Forge;

/// <summary>The files that one work makes, by their path under assets.</summary>
public sealed class Outputs
{
    readonly SortedDictionary<string, byte[]> files = new(StringComparer.Ordinal);

    public IReadOnlyDictionary<string, byte[]> Files => files;

    public List<Strip> Strips { get; } = [];

    public void Add(string path, byte[] data)
    {
        if (!files.TryAdd(path, data))
            throw new ForgeException($"writes {path} twice");
    }

    public void AddJson(string path, Action<Utf8JsonWriter> write)
    {
        using var stream = new MemoryStream();
        using (var json = new Utf8JsonWriter(stream))
            write(json);
        stream.WriteByte((byte)'\n');
        Add(path, stream.ToArray());
    }
}
