/*
 * Converts between a Dictionary and a KVPList, which keeps keys and values as two sequences
 * matched by position. CreateDictionary does the pairing for ToDictionary and also takes loose
 * sequences.
 */
namespace Emberway;

public static class KVPListExtensions
{
    public static KVPList<TKey, TValue> ToKVPList<TKey, TValue>(this Dictionary<TKey, TValue> dictionary)
        where TKey : notnull => new([.. dictionary.Keys], [.. dictionary.Values]);

    public static Dictionary<TKey, TValue> CreateDictionary<TKey, TValue>(IEnumerable<TKey> keys, IList<TValue> values)
        where TKey : notnull
    {
        var dictionary = new Dictionary<TKey, TValue>();
        // The count before each Add is the position of the key, so the third key gets values[2].
        // Too few values or a repeated key throws; surplus values are ignored.
        foreach (var key in keys)
            dictionary.Add(key, values[dictionary.Count]);
        return dictionary;
    }

    public static Dictionary<TKey, TValue> ToDictionary<TKey, TValue>(this KVPList<TKey, TValue> list)
        where TKey : notnull => CreateDictionary(list.Keys, list.Values);
}
