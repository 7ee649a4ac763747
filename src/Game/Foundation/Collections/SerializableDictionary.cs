/*
 * Stores pairs in parallel arrays, where one slot number leads to the hash code, key, value and
 * link to the next slot. A bucket holds the first slot of the chain for its hash codes. Lookups go
 * through FindIndex; Insert asks it too, and calls TakeSlot only for a new key. Remove moves a
 * slot from its chain to the free list. Changes raise _Version, which stops enumerators that are
 * under way.
 */
using System.Diagnostics.CodeAnalysis;

namespace Emberway;

/// <summary>
/// A dictionary that is saved with its owner. It enumerates its pairs in the order of their slots, and detects changes during the enumeration. The
/// slot of a removed pair is used for the next new one.
/// </summary>
public class SerializableDictionary<TKey, TValue> : IDictionary<TKey, TValue>
    where TKey : notnull
{
    const int None = -1;

    int[] _Buckets = [];
    int[] _HashCodes = [];
    /// <summary>
    /// Links a used slot to the next one in its chain, but a free slot to the next free one.
    /// </summary>
    int[] _Next = [];
    int _Count;
    int _Version;
    int _FreeList = None;
    int _FreeCount;
    TKey[] _Keys = [];
    TValue[] _Values = [];
    readonly IEqualityComparer<TKey> _Comparer;

    public SerializableDictionary()
        : this(0) { }

    public SerializableDictionary(IEqualityComparer<TKey>? comparer)
        : this(0, comparer) { }

    public SerializableDictionary(int capacity, IEqualityComparer<TKey>? comparer = null)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(capacity);
        _Comparer = comparer ?? EqualityComparer<TKey>.Default;
        // GetPrime must give at least 1 even for 0, because FindIndex divides by the number of
        // buckets also while the table is empty.
        Resize(PrimeHelper.GetPrime(capacity));
    }

    public SerializableDictionary(IDictionary<TKey, TValue> dictionary, IEqualityComparer<TKey>? comparer = null)
        : this(dictionary?.Count ?? 0, comparer)
    {
        ArgumentNullException.ThrowIfNull(dictionary);
        foreach (var (key, value) in dictionary)
            Add(key, value);
    }

    /// <summary>
    /// _Count doesn't go down on removal: after five adds and two removals it is 5 and _FreeCount
    /// is 2, which gives 3.
    /// </summary>
    public int Count => _Count - _FreeCount;

    public bool IsReadOnly => false;

    public TKey[] Keys => [.. this.Select(pair => pair.Key)];

    public TValue[] Values => [.. this.Select(pair => pair.Value)];

    ICollection<TKey> IDictionary<TKey, TValue>.Keys => Keys;

    ICollection<TValue> IDictionary<TKey, TValue>.Values => Values;

    public TValue this[TKey key]
    {
        get => TryGetValue(key, out var value) ? value : throw new KeyNotFoundException(key!.ToString());
        set => Insert(key, value, false);
    }

    public TValue this[TKey key, TValue defaultValue] => TryGetValue(key, out var value) ? value : defaultValue;

    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TValue value)
    {
        var slot = FindIndex(key);
        value = slot < 0 ? default : _Values[slot];
        return slot >= 0;
    }

    public bool ContainsKey(TKey key) => FindIndex(key) >= 0;

    public bool ContainsValue(TValue value)
    {
        foreach (var pair in this)
        {
            if (EqualityComparer<TValue>.Default.Equals(pair.Value, value))
                return true;
        }
        return false;
    }

    public bool Contains(KeyValuePair<TKey, TValue> pair) => TryGetValue(pair.Key, out var value) && EqualityComparer<TValue>.Default.Equals(value, pair.Value);

    public void Add(TKey key, TValue value) => Insert(key, value, true);

    public void Add(KeyValuePair<TKey, TValue> pair) => Add(pair.Key, pair.Value);

    int HashOf(TKey key)
    {
        if (key is null)
            throw new ArgumentNullException(nameof(key));
        // Clears the sign bit, so that no hash code equals None and the remainder is a valid
        // bucket index; -1 becomes 2147483647.
        return _Comparer.GetHashCode(key) & int.MaxValue;
    }

    int FindIndex(TKey key)
    {
        var hash = HashOf(key);
        var slot = _Buckets[hash % _Buckets.Length];
        while (slot >= 0 && !Holds(slot, hash, key))
            slot = _Next[slot];
        return slot;
    }

    bool Holds(int slot, int hash, TKey key) => _HashCodes[slot] == hash && _Comparer.Equals(_Keys[slot], key);

    /// <summary>
    /// With add, an existing key throws before anything changes. Without it the value is replaced
    /// in the same slot and the stored key stays, but the version still goes up.
    /// </summary>
    void Insert(TKey key, TValue value, bool add)
    {
        var slot = FindIndex(key);
        if (slot >= 0 && add)
            throw new ArgumentException("Key already exists: " + key);
        if (slot < 0)
            slot = TakeSlot(key);
        _Values[slot] = value;
        _Version++;
    }

    int TakeSlot(TKey key)
    {
        var slot = _FreeList;
        if (_FreeCount > 0)
        {
            _FreeList = _Next[slot];
            _FreeCount--;
        }
        else
        {
            // Resize must come before _Count goes up: it chains every slot below _Count, and the
            // new one has no hash code or key yet.
            if (_Count == _Keys.Length)
                Resize(PrimeHelper.ExpandPrime(_Count));
            slot = _Count++;
        }
        _HashCodes[slot] = HashOf(key);
        _Keys[slot] = key;
        Chain(slot);
        return slot;
    }

    void Chain(int slot)
    {
        // The slot goes to the front of its chain. With 7 buckets, hash codes 3 and 10 share
        // bucket 3; if slot 0 is there first, adding slot 1 makes the chain 1, 0.
        ref var first = ref _Buckets[_HashCodes[slot] % _Buckets.Length];
        _Next[slot] = first;
        first = slot;
    }

    /// <summary>Only full tables grow, so every slot is in use; each pair keeps its slot.</summary>
    void Resize(int capacity)
    {
        // A new length sends hash codes to other buckets, so the chains are rebuilt, from the
        // stored hash codes and without the comparer.
        _Buckets = new int[capacity];
        Array.Fill(_Buckets, None);
        Array.Resize(ref _HashCodes, capacity);
        Array.Resize(ref _Next, capacity);
        Array.Resize(ref _Keys, capacity);
        Array.Resize(ref _Values, capacity);
        for (var slot = 0; slot < _Count; slot++)
            Chain(slot);
    }

    public bool Remove(TKey key)
    {
        var hash = HashOf(key);
        // The reference points at whatever holds the slot number, the bucket or the _Next entry of
        // the slot before, so one write unlinks a first or a later slot alike.
        ref var link = ref _Buckets[hash % _Buckets.Length];
        while (link >= 0 && !Holds(link, hash, key))
            link = ref _Next[link];
        if (link < 0)
            return false;
        var slot = link;
        // The chain must be closed before _Next[slot] is reused for the free list. Removing slot 2
        // and then slot 5 makes that list 5, 2, so the next new key gets slot 5.
        link = _Next[slot];
        _HashCodes[slot] = None;
        _Next[slot] = _FreeList;
        _Keys[slot] = default!;
        _Values[slot] = default!;
        _FreeList = slot;
        _FreeCount++;
        _Version++;
        return true;
    }

    /// <summary>Removes the key whatever its current value is.</summary>
    public bool Remove(KeyValuePair<TKey, TValue> pair) => Remove(pair.Key);

    public void Clear()
    {
        // Tests _Count and not Count, so a table whose pairs were all removed still gets its free
        // list reset. Old hash codes may stay, because TakeSlot writes a new one before it chains
        // a slot.
        if (_Count == 0)
            return;
        Array.Fill(_Buckets, None);
        Array.Clear(_Keys);
        Array.Clear(_Values);
        _Count = _FreeCount = 0;
        _FreeList = None;
        _Version++;
    }

    public Dictionary<TKey, TValue> AsDictionary() => new(this);

    public void CopyTo(KeyValuePair<TKey, TValue>[] array, int index)
    {
        ArgumentNullException.ThrowIfNull(array);
        if (index < 0 || index > array.Length)
            throw new ArgumentOutOfRangeException(nameof(index), $"index = {index} array.Length = {array.Length}");
        // Checks the space before the first write, so a call that fails here leaves the array as
        // it was.
        if (array.Length - index < Count)
            throw new ArgumentException(
                $"The number of elements in the dictionary ({Count}) is greater than the available space from index to the end of the destination array {array.Length}."
            );
        foreach (var pair in this)
            array[index++] = pair;
    }

    public Enumerator GetEnumerator() => new(this);

    IEnumerator<KeyValuePair<TKey, TValue>> IEnumerable<KeyValuePair<TKey, TValue>>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public struct Enumerator(SerializableDictionary<TKey, TValue> dictionary) : IEnumerator<KeyValuePair<TKey, TValue>>
    {
        readonly int version = dictionary._Version;
        int index;

        public KeyValuePair<TKey, TValue> Current { get; private set; }

        readonly object IEnumerator.Current => Current;

        public bool MoveNext()
        {
            CheckVersion();
            while (index < dictionary._Count && dictionary._HashCodes[index] < 0)
                index++;
            if (index >= dictionary._Count)
            {
                Current = default;
                return false;
            }
            Current = new(dictionary._Keys[index], dictionary._Values[index]);
            index++;
            return true;
        }

        public void Reset()
        {
            CheckVersion();
            index = 0;
            Current = default;
        }

        readonly void CheckVersion()
        {
            if (version != dictionary._Version)
                throw new InvalidOperationException($"Enumerator version {version} != Dictionary version {dictionary._Version}");
        }

        public readonly void Dispose() { }
    }
}
