/*
 * Walks the slots of the dictionary from 0 up to _Count and copies each used pair into Current.
 * The enumerator keeps the version it started with, and MoveNext and Reset compare it before they
 * go on, so a change in between throws.
 */
namespace Emberway;

public partial class SerializableDictionary<TKey, TValue>
{
    public Enumerator GetEnumerator() => new(this);

    /// <summary>
    /// Boxes the struct, which a foreach over the dictionary itself avoids.
    /// </summary>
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
            // A negative hash code marks a removed pair, whose slot still lies below _Count.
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
