using System.Text.Json;

namespace Emberway.Forge;

/// <summary>Remembers which files each work made, and from which sources.</summary>
public sealed class Ledger
{
    sealed record Entry(string Print, string[] Files);

    readonly string path;
    readonly SortedDictionary<string, Entry> entries;
    readonly HashSet<string> abandoned = [];

    Ledger(string path, SortedDictionary<string, Entry> entries)
    {
        this.path = path;
        this.entries = entries;
    }

    public static Ledger Read(string path)
    {
        try
        {
            if (File.Exists(path) && JsonSerializer.Deserialize<SortedDictionary<string, Entry>>(File.ReadAllBytes(path)) is { } entries)
                return new Ledger(path, entries);
        }
        catch (JsonException)
        {
            // When the ledger is damaged, everything is built again.
        }
        return new Ledger(path, []);
    }

    public bool IsCurrent(string name, string print, string assets) =>
        entries.TryGetValue(name, out var entry) && entry.Print == print && entry.Files.All(file => File.Exists(Path.Combine(assets, file)));

    public void Replace(string name, string print, IEnumerable<string> files)
    {
        Abandon(name);
        entries[name] = new Entry(print, [.. files.Order(StringComparer.Ordinal)]);
    }

    /// <summary>Forgets works that no longer exist.</summary>
    public void Keep(IEnumerable<string> names)
    {
        foreach (var name in entries.Keys.Except(names).ToList())
        {
            Abandon(name);
            entries.Remove(name);
        }
    }

    public IEnumerable<(string Path, string Names)> Clashes() =>
        entries
            .SelectMany(entry => entry.Value.Files.Select(file => (file, name: entry.Key)))
            .GroupBy(pair => pair.file, pair => pair.name)
            .Where(group => group.Count() > 1)
            .Select(group => (group.Key, string.Join(" and ", group)));

    /// <summary>Deletes the files that no work makes any more.</summary>
    public void Sweep(string assets)
    {
        foreach (var file in abandoned.Except(entries.Values.SelectMany(entry => entry.Files)))
            File.Delete(Path.Combine(assets, file));
    }

    public void Write() => File.WriteAllBytes(path, JsonSerializer.SerializeToUtf8Bytes(entries));

    void Abandon(string name)
    {
        if (entries.TryGetValue(name, out var old))
            abandoned.UnionWith(old.Files);
    }
}
