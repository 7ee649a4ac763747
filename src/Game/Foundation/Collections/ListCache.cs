using System.Runtime.CompilerServices;

namespace Emberway;

/// <summary>Lends large lists of one element type, so that they grow once and are reused. Call <see cref="Init"/> first.</summary>
public static class ListCache<T>
{
    static List<List<T>> AvailableLists = [];
    static List<List<T>> ReservedLists = [];

    /// <summary>The capacity of a list when it is lent for the first time.</summary>
    static int elementsCap;

    public static int ReservedCount => ReservedLists.Count;

    public static int TotalCount => ReservedLists.Count + AvailableLists.Count;

    public static void Init(int cacheCap, int elementsCap)
    {
        ListCache<T>.elementsCap = elementsCap;
        AvailableLists = new List<List<T>>(cacheCap);
        ReservedLists = [];
        for (var i = 0; i < cacheCap; i++)
            AvailableLists.Add([]);
    }

    public static List<T> GetList()
    {
        var list = AvailableLists.Dequeue() ?? [];
        list.Clear();
        list.EnsureCapacity(elementsCap);
        ReservedLists.Add(list);
        return list;
    }

    public static void RestoreList(List<T>? list)
    {
        if (list is null)
            return;
        list.Clear();
        AvailableLists.Add(list);
        ReservedLists.Remove(list);
    }

    /// <summary>Takes back all lists that are still lent.</summary>
    public static void Reset()
    {
        foreach (var list in ReservedLists)
        {
            list.Clear();
            AvailableLists.Add(list);
        }
        ReservedLists.Clear();
    }

    /// <summary>An approximate value for display only: it counts lent lists twice.</summary>
    public static int GetApproxUsedSize()
    {
        var elements = 0;
        foreach (var list in ReservedLists)
            elements += list.Count;
        return Unsafe.SizeOf<T>() * ReservedLists.Count * elements;
    }
}
