namespace Emberway;

/// <summary>Lookups in which the first of several equal keys counts.</summary>
public static class FirstByExtensions
{
    public static Dictionary<K, V> FirstBy<K, V>(this IEnumerable<V> records, Func<V, K> key) where K : notnull
    {
        var lookup = new Dictionary<K, V>();
        foreach (var record in records)
            lookup.TryAdd(key(record), record);
        return lookup;
    }
}
