/*
 * Makes the dictionary usable through IDictionary by casting keys and values from object and
 * passing them to the typed members, whose rules for null, missing and repeated keys therefore
 * apply here too.
 */
namespace Emberway;

/// <summary>The same dictionary for those who don't know its types.</summary>
public sealed partial class KVPList<TKey, TValue> : IDictionary
{
    public bool IsFixedSize => false;

    public bool IsSynchronized => false;

    public object SyncRoot => null!;

    ICollection IDictionary.Keys => keys;

    ICollection IDictionary.Values => values;

    object? IDictionary.this[object key]
    {
        // A key that can't be cast to TKey fails with an InvalidCastException before any look-up.
        get => this[(TKey)key];
        set => this[(TKey)key] = (TValue)value!;
    }

    void IDictionary.Add(object key, object? value) => Add((TKey)key, (TValue)value!);

    bool IDictionary.Contains(object key) => ContainsKey((TKey)key);

    void IDictionary.Remove(object key) => Remove((TKey)key);

    IDictionaryEnumerator IDictionary.GetEnumerator() => GetEnumerator();

    void ICollection.CopyTo(Array array, int index) => throw new NotImplementedException("CopyTo");
}
