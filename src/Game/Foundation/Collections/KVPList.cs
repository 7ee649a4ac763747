/*
 * Maps keys to values with two parallel lists: keys[i] belongs to values[i], so adding or removing
 * a pair has to touch both at the same index. Look-ups by key take the first match from IndexOf
 * and use the value at that position. The Add methods lead to Insert, which refuses null keys and,
 * unless told otherwise, repeated ones; removing a pair leads to RemoveAt. The enumerator and the
 * untyped interface build on these typed members.
 */
using System.Diagnostics.CodeAnalysis;

namespace Emberway;

/// <summary>
/// A small dictionary that keeps its pairs in order and also allows access by index. It consists of two lists, and each look-up searches them from
/// the start.
/// </summary>
public sealed class KVPList<TKey, TValue>(List<TKey> keys, List<TValue> values) : IDictionary<TKey, TValue>, IDictionary
{
    /// <summary>
    /// The lists given to the constructor are kept, not copied, and Keys and Values hand out these
    /// same lists. Whoever changes the length of one directly must change the other to match, or
    /// values end up under the wrong keys.
    /// </summary>
    readonly List<TKey> keys = keys;
    readonly List<TValue> values = values;

    public KVPList()
        : this([], []) { }

    public KVPList(int capacity)
        : this(new List<TKey>(capacity), new List<TValue>(capacity)) { }

    public List<TKey> Keys => keys;

    public List<TValue> Values => values;

    public int Count => keys.Count;

    public bool IsReadOnly => false;

    ICollection<TKey> IDictionary<TKey, TValue>.Keys => keys;

    ICollection<TValue> IDictionary<TKey, TValue>.Values => values;

    public TValue this[TKey key]
    {
        get => TryGetValue(key, out var value) ? value : throw new KeyNotFoundException(key?.ToString());
        set
        {
            // A known key keeps its place and only its value changes. In [a, b], setting a leaves
            // the order alone, while setting c gives [a, b, c].
            var at = keys.IndexOf(key);
            if (at < 0)
                Add(key, value);
            else
                values[at] = value;
        }
    }

    public TKey GetKeyAt(int i) => keys[Checked(i)];

    public TValue GetValueAt(int i) => values[Checked(i)];

    /// <summary>
    /// GetKeyAt checks the index first, so the value can be read without a second check.
    /// </summary>
    public KeyValuePair<TKey, TValue> GetPairAt(int i) => new(GetKeyAt(i), values[i]);

    public void SetKeyAt(int i, TKey key)
    {
        // The key already at i may be set again, but one held at another index is refused: with
        // keys [a, b], SetKeyAt(1, b) passes and SetKeyAt(1, a) throws.
        if (key is not null && !EqualityComparer<TKey>.Default.Equals(key, GetKeyAt(i)))
            RefuseKnown(key);
        keys[Checked(i)] = key;
    }

    public void SetValueAt(int i, TValue value) => values[Checked(i)] = value;

    int Checked(int i) => i >= 0 && i < Count ? i : throw new IndexOutOfRangeException("i");

    void RefuseKnown(TKey key)
    {
        if (keys.Contains(key))
            throw new ArgumentException($"There's already a key `{key}` defined in the dictionary");
    }

    /// <summary>Without the check a repeated key is accepted; look-ups then find the first one.</summary>
    public void Insert(int i, TKey key, TValue value, bool testUnique = true)
    {
        // Both checks come before either list changes, so a refused pair leaves the dictionary as
        // it was.
        if (testUnique)
            RefuseKnown(key);
        if (key is null)
            throw new ArgumentNullException(nameof(key), "Dictionary key cannot be null");
        // List.Insert accepts 0 to Count, where Count appends. Any other index throws here, before
        // the values are touched, so the lists stay equally long.
        keys.Insert(i, key);
        values.Insert(i, value);
    }

    public void Insert(TKey key, TValue value) => Insert(0, key, value);

    public void Add(TKey key, TValue value) => Insert(Count, key, value);

    public void Add(TKey key, TValue value, bool testUnique) => Insert(Count, key, value, testUnique);

    public void Add(KeyValuePair<TKey, TValue> pair) => Add(pair.Key, pair.Value);

    public bool Remove(TKey key)
    {
        var at = keys.IndexOf(key);
        if (at >= 0)
            RemoveAt(at);
        return at >= 0;
    }

    public bool Remove(KeyValuePair<TKey, TValue> pair) => Remove(pair.Key);

    public void RemoveAt(int i)
    {
        // Checked throws before anything is removed, also for the 0 and -1 that RemoveFirst and
        // RemoveLast pass when the dictionary is empty.
        keys.RemoveAt(Checked(i));
        values.RemoveAt(i);
    }

    public void RemoveFirst() => RemoveAt(0);

    public void RemoveLast() => RemoveAt(Count - 1);

    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TValue value)
    {
        var at = keys.IndexOf(key);
        value = at < 0 ? default : values[at];
        return at >= 0;
    }

    public bool ContainsKey(TKey key) => keys.Contains(key);

    public bool ContainsValue(TValue value) => values.Contains(value);

    public bool Contains(KeyValuePair<TKey, TValue> pair) => ContainsKey(pair.Key);

    public void Clear()
    {
        keys.Clear();
        values.Clear();
    }

    public void CopyTo(KeyValuePair<TKey, TValue>[] array, int arrayIndex)
    {
        for (var i = 0; i < Count; i++)
            array[arrayIndex + i] = GetPairAt(i);
    }

    public override string ToString() => $"<{typeof(TKey).Name}, {typeof(TValue).Name}> (Count = {Count})";

    public KVPEnumerator GetEnumerator() => new(this);

    IEnumerator<KeyValuePair<TKey, TValue>> IEnumerable<KeyValuePair<TKey, TValue>>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>Enumerates the pairs in order. It doesn't detect changes meanwhile.</summary>
    public struct KVPEnumerator(KVPList<TKey, TValue> list) : IEnumerator<KeyValuePair<TKey, TValue>>, IDictionaryEnumerator
    {
        /// <summary>
        /// Current throws at this position, so MoveNext has to be called first.
        /// </summary>
        int at = -1;

        public readonly KeyValuePair<TKey, TValue> Current => list.GetPairAt(at);

        readonly object IEnumerator.Current => Current;

        public readonly object Key => Current.Key!;

        public readonly object? Value => Current.Value;

        public readonly DictionaryEntry Entry => new(Key, Value);

        /// <summary>
        /// The count is read anew at each step. If a is removed from [a, b, c] while it is current,
        /// the next step goes to index 1, which is now c, and b is skipped.
        /// </summary>
        public bool MoveNext() => ++at < list.Count;

        public void Reset() => at = -1;

        public readonly void Dispose() { }
    }

    // The untyped dictionary interface.

    public bool IsFixedSize => false;

    public bool IsSynchronized => false;

    public object SyncRoot => null!;

    ICollection IDictionary.Keys => keys;

    ICollection IDictionary.Values => values;

    object? IDictionary.this[object key]
    {
        // The key is unboxed, not converted: an int passed to a dictionary with long keys throws
        // an InvalidCastException.
        get => this[(TKey)key];
        set => this[(TKey)key] = (TValue)value!;
    }

    void IDictionary.Add(object key, object? value) => Add((TKey)key, (TValue)value!);

    bool IDictionary.Contains(object key) => ContainsKey((TKey)key);

    void IDictionary.Remove(object key) => Remove((TKey)key);

    IDictionaryEnumerator IDictionary.GetEnumerator() => GetEnumerator();

    /// <summary>The untyped interface doesn't support copying; use the typed <see cref="CopyTo"/>.</summary>
    void ICollection.CopyTo(Array array, int index) => throw new NotImplementedException("CopyTo");
}
