using System.Runtime.CompilerServices;

namespace Emberway;

/// <summary>Lends large lists of one element type, so that they are grown once and used again. Call <see cref="Init"/> first.</summary>
public static class ListCache<T>
{
    static List<List<T>> AvailableLists = [];
    static List<List<T>> ReservedLists = [];

    /// <summary>Room that a list gets when it is lent for the first time.</summary>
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

    /// <summary>Takes back every list that is still lent.</summary>
    public static void Reset()
    {
        foreach (var list in ReservedLists)
        {
            list.Clear();
            AvailableLists.Add(list);
        }
        ReservedLists.Clear();
    }

    /// <summary>A figure for the readout, not a measure: it grows with the number of lent lists twice.</summary>
    public static int GetApproxUsedSize()
    {
        var elements = 0;
        foreach (var list in ReservedLists)
            elements += list.Count;
        return Unsafe.SizeOf<T>() * ReservedLists.Count * elements;
    }
}
