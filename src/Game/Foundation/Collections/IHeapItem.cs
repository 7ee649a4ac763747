namespace Emberway;

public interface IHeapItem<T> : IComparable<T>
{
    /// <summary>The heap's own note of where the item stands.</summary>
    int HeapIndex { get; set; }
}
