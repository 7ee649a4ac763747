namespace Emberway;

public interface IHeapItem<T> : IComparable<T>
{
    /// <summary>The item's index in the heap, set by the heap.</summary>
    int HeapIndex { get; set; }
}
