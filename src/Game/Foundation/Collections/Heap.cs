namespace Emberway;

/// <summary>A binary heap that returns its greatest item first. Items store their own index, so that finding one needs no search.</summary>
public sealed class Heap<T>(int maxHeapSize)
    where T : IHeapItem<T>
{
    readonly T[] items = new T[maxHeapSize];
    int currItemCount;

    public int Count => currItemCount;

    public void Add(T item)
    {
        item.HeapIndex = currItemCount;
        items[currItemCount] = item;
        SortUp(item);
        currItemCount++;
    }

    public T RemoveFirst()
    {
        var first = items[0];
        currItemCount--;
        items[0] = items[currItemCount];
        items[0].HeapIndex = 0;
        SortDown(items[0]);
        return first;
    }

    /// <summary>Call it after the item's value has increased.</summary>
    public void UpdateItem(T item) => SortUp(item);

    public bool Contains(T item) => Equals(items[item.HeapIndex], item);

    void SortUp(T item)
    {
        for (var parent = ParentOf(item); item.CompareTo(parent) > 0; parent = ParentOf(item))
            Swap(item, parent);
    }

    /// <summary>The first item is its own parent.</summary>
    T ParentOf(T item) => items[(item.HeapIndex - 1) / 2];

    void SortDown(T item)
    {
        while (GreaterChild(item.HeapIndex) is { } child && item.CompareTo(items[child]) < 0)
            Swap(item, items[child]);
    }

    int? GreaterChild(int index)
    {
        var left = 2 * index + 1;
        if (left >= currItemCount)
            return null;
        var right = left + 1;
        return right < currItemCount && items[left].CompareTo(items[right]) < 0 ? right : left;
    }

    void Swap(T a, T b)
    {
        (items[a.HeapIndex], items[b.HeapIndex]) = (b, a);
        (a.HeapIndex, b.HeapIndex) = (b.HeapIndex, a.HeapIndex);
    }
}
