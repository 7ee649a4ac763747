using System.Text;
using System.Text.Json;

namespace Emberway;

/// <summary>Lookups made from the lists of a content file.</summary>
public static class ContentLookups
{
    /// <summary>When several records have the same key, the first one is used.</summary>
    public static Dictionary<K, V> FirstBy<K, V>(this IEnumerable<V> records, Func<V, K> key)
        where K : notnull
    {
        var lookup = new Dictionary<K, V>();
        foreach (var record in records)
            lookup.TryAdd(key(record), record);
        return lookup;
    }

    /// <summary>Two records with the same key are an error in the content.</summary>
    /// <param name="file">The file's name for the error message, with a dot and the list's name where needed.</param>
    public static Dictionary<K, V> UniqueBy<K, V>(this IReadOnlyList<V> records, Func<V, K> key, string file)
        where K : notnull
    {
        var lookup = new Dictionary<K, V>(records.Count);
        for (var i = 0; i < records.Count; i++)
        {
            if (!lookup.TryAdd(key(records[i]), records[i]))
                throw Repeated(file, i, key(records[i]));
        }
        return lookup;
    }

    static ContentException Repeated(string file, int index, object key)
    {
        var (name, list) = (file[..file.IndexOf('.')], file[(file.IndexOf('.') + 1)..]);
        var line = Game.defsByFilename?.GetValueOrDefault(name) is { } text ? LineOf(text, list, index) : 0;
        return new ContentException(DefManager.PathOf(name), line, $"{list} has {key} twice");
    }

    /// <summary>The line on which an element of one of the file's lists begins.</summary>
    static int LineOf(string text, string list, int index)
    {
        var bytes = Encoding.UTF8.GetBytes(text);
        var reader = new Utf8JsonReader(bytes, new JsonReaderOptions { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
        while (reader.Read())
        {
            if (reader.TokenType != JsonTokenType.PropertyName || reader.CurrentDepth != 1 || !reader.ValueTextEquals(list))
                continue;
            reader.Read();
            for (var i = 0; reader.Read() && reader.TokenType != JsonTokenType.EndArray; i++)
            {
                if (i == index)
                    return bytes.AsSpan(0, (int)reader.TokenStartIndex).Count((byte)'\n') + 1;
                reader.Skip();
            }
        }
        return 0;
    }
}
