using System.Diagnostics.CodeAnalysis;
using System.Text;

namespace Emberway;

/// <summary>Extensions for lists. Null counts as an empty list.</summary>
public static class OV_ListExtension
{
    public static bool InBounds([NotNullWhen(true)] this IList? list, int index) => list is not null && index >= 0 && index < list.Count;

    public static bool IndexInRange<T>([NotNullWhen(true)] this IReadOnlyList<T>? list, int index) => list is not null && index >= 0 && index < list.Count;

    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this IReadOnlyCollection<T>? list) => list is not { Count: > 0 };

    /// <summary>The element at that index, or the nearest one.</summary>
    public static T? ClampedElement<T>(this IReadOnlyList<T>? list, int index) => list.IsNullOrEmpty() ? default : list[Math.Clamp(index, 0, list.Count - 1)];

    public static T LastElement<T>(this IReadOnlyList<T> list) => list[^1];

    public static T? Dequeue<T>(this List<T>? list)
    {
        if (list.IsNullOrEmpty())
            return default;
        var first = list[0];
        list.RemoveAt(0);
        return first;
    }

    /// <summary>A list with one element needs no random number.</summary>
    public static T? RandElement<T>(this IReadOnlyList<T>? list) => list.IsNullOrEmpty() ? default : list[list.RandomIndex()];

    public static int RandomIndex<T>(this IReadOnlyList<T>? list) => list is { Count: > 1 } ? Rng.Range(0, list.Count) : 0;

    public static void Shuffle<T>(this IList<T> list)
    {
        for (var i = list.Count - 1; i > 0; i--)
        {
            var other = Rng.Range(0, i + 1);
            (list[i], list[other]) = (list[other], list[i]);
        }
    }

    /// <summary>Runs the action on each element until the break condition is true; the element that ends the loop has had its action.</summary>
    public static void RunFuncOnAll<T>(this IReadOnlyList<T> list, Action<T>? action, Func<T, bool>? breakPredicate = null) =>
        list.RunFuncOnAll(action is null ? null : (item, _) => action(item), breakPredicate);

    public static void RunFuncOnAll<T>(this IReadOnlyList<T> list, Action<T, int>? action, Func<T, bool>? breakPredicate = null)
    {
        for (var i = 0; i < list.Count; i++)
        {
            var item = list[i];
            action?.Invoke(item, i);
            if (breakPredicate is not null && breakPredicate(item))
                return;
        }
    }

    public static void RunFuncOnIndex<T>(this IReadOnlyList<T>? list, int index, Action<T>? action)
    {
        if (list.IndexInRange(index))
            action?.Invoke(list[index]);
    }

    public static void SetDefault<T>(this IList<T?> list)
    {
        for (var i = 0; i < list.Count; i++)
            list[i] = default;
    }

    /// <summary>For new lists: adds empty elements up to the capacity.</summary>
    public static void FillToCapacity<T>(this List<T?> list)
    {
        for (var left = list.Capacity; left > 0; left--)
            list.Add(default);
    }

    public static bool AddIfNotExists<T>(this List<T> list, T value)
    {
        if (list.Contains(value))
            return false;
        list.Add(value);
        return true;
    }

    public static void CombineLists<T>(this List<T> list, params IEnumerable<T>[] others)
    {
        foreach (var other in others)
            list.AddRange(other);
    }

    public static bool IsEqualTo<T>(this IReadOnlyList<T>? left, IReadOnlyList<T>? right) => left is not null && right is not null && left.SequenceEqual(right);

    public static bool IsUnique<T>(this IReadOnlyCollection<T> list) => new HashSet<T>(list).Count == list.Count;

    /// <summary>The first element of each group with the same key, with the indices of the whole group.</summary>
    public static IEnumerable<(T Element, int[] Indices)> GetDuplicates<T, TKey>(this IEnumerable<T> sequence, Func<T, TKey> selector) =>
        sequence
            .Select((element, index) => (element, index))
            .GroupBy(pair => selector(pair.element))
            .Where(group => group.Skip(1).Any())
            .Select(group => (group.First().element, group.Select(pair => pair.index).ToArray()));

    public static List<T> GetReversed<T>(this IReadOnlyList<T> list)
    {
        var reversed = new List<T>(list);
        reversed.Reverse();
        return reversed;
    }

    /// <summary>Joins the texts with the delimiter behind each one, also the last; without a delimiter each is on its own line.</summary>
    public static string Implode(this IReadOnlyList<string> strings, string? delimiter, bool numberItems = false)
    {
        if (string.IsNullOrEmpty(delimiter))
            delimiter = Environment.NewLine;
        var joined = new StringBuilder();
        for (var i = 0; i < strings.Count; i++)
        {
            if (numberItems)
                joined.Append(i + 1).Append(". ");
            joined.Append(strings[i]).Append(delimiter);
        }
        return joined.ToString();
    }
}
