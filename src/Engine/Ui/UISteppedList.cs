namespace Emberway.Engine;

/// <summary>
/// A list that callbacks can change while it is iterated: removed items are skipped, added ones are included from the next iteration on.
/// </summary>
sealed class UISteppedList<T>
    where T : class
{
    readonly List<T?> items = [];
    bool gaps;

    public void Add(T item) => items.Add(item);

    public void Remove(T item)
    {
        var index = items.IndexOf(item);
        if (index < 0)
            return;
        items[index] = null;
        gaps = true;
    }

    public void Clear() => items.Clear();

    public void Walk<TArgument>(TArgument argument, Action<T, TArgument> visit)
    {
        var count = items.Count;
        for (var i = 0; i < count && i < items.Count; i++)
        {
            if (items[i] is { } item)
                visit(item, argument);
        }
        if (gaps)
            items.RemoveAll(static item => item is null);
        gaps = false;
    }
}
