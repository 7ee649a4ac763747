/*
 * Shuffles lists in place from a seed and brings lists to a wanted size. The UpdateList overloads
 * differ only in how they make a new element, and all end in the one that takes a factory.
 */
namespace Emberway.Utils;

public static class Lists
{
    /// <summary>The same seed gives the same order.</summary>
    public static void ShuffleArray<T>(IList<T> list, int seed)
    {
        var random = new System.Random(seed);
        for (var i = 0; i < list.Count - 1; i++)
        {
            // The lower bound is i itself, so an element may stay where it is; positions before i
            // are final.
            var other = random.Next(i, list.Count);
            (list[i], list[other]) = (list[other], list[i]);
        }
    }

    /// <summary>Resizes the caller's list, or creates it.</summary>
    public static void UpdateList<T>(ref List<T?>? list, int newSize) => UpdateList(ref list, newSize, () => default);

    public static void UpdateList<T>(ref List<T?>? list, int newSize, bool allocateNew)
        where T : new() => UpdateList(ref list, newSize, () => allocateNew ? new T() : default);

    public static void UpdateList<T>(ref List<T>? list, int newSize, Func<T> newInstance)
    {
        list ??= [];
        // The factory runs once per missing element, so each gets its own result. Going from 5
        // elements to 3 drops the last two and keeps the rest.
        while (list.Count < newSize)
            list.Add(newInstance());
        if (list.Count > newSize)
            list.RemoveRange(newSize, list.Count - newSize);
    }
}
