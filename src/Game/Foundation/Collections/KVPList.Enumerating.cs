/*
 * Lets foreach walk the dictionary by index with a struct that holds only the list and a position.
 * Through the interfaces the same struct is boxed.
 */
namespace Emberway;

public sealed partial class KVPList<TKey, TValue>
{
    public KVPEnumerator GetEnumerator() => new(this);

    IEnumerator<KeyValuePair<TKey, TValue>> IEnumerable<KeyValuePair<TKey, TValue>>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>Walks the pairs in order. Changes on the way are not noticed.</summary>
    public struct KVPEnumerator(KVPList<TKey, TValue> list) : IEnumerator<KeyValuePair<TKey, TValue>>, IDictionaryEnumerator
    {
        /// <summary>
        /// The position before the first pair: Current throws here, since GetPairAt refuses -1,
        /// until MoveNext has gone to 0.
        /// </summary>
        int at = -1;

        public readonly KeyValuePair<TKey, TValue> Current => list.GetPairAt(at);

        readonly object IEnumerator.Current => Current;

        public readonly object Key => Current.Key!;

        public readonly object? Value => Current.Value;

        public readonly DictionaryEntry Entry => new(Key, Value);

        public bool MoveNext() => ++at < list.Count;

        public void Reset() => at = -1;

        public readonly void Dispose() { }
    }
}
