/*
 * Lends lists of texture coordinates, vertices and indices from three ListCache pools, one per
 * element type. Init gives the pools the same two sizes, and Reset resets all three. A caller
 * takes a list with a Get method and hands it back through the matching Restore method. Lending
 * and returning both refresh the usage label, so it follows each change.
 */
namespace Emberway;

/// <summary>Lists for the meshes of tile maps, which are rebuilt often.</summary>
public static class TilemapCache
{
    const int Lists = 64;
    const int Elements = 8192;

    public static void Init()
    {
        ListCache<Vector2>.Init(Lists, Elements);
        ListCache<Vector3>.Init(Lists, Elements);
        ListCache<int>.Init(Lists, Elements);
        UpdateMemoryUsageUI();
    }

    public static void Reset()
    {
        ListCache<Vector2>.Reset();
        ListCache<Vector3>.Reset();
        ListCache<int>.Reset();
    }

    public static List<Vector2> GetUVList() => Lend<Vector2>();

    public static List<Vector3> GetVertexList() => Lend<Vector3>();

    public static List<int> GetIndexList() => Lend<int>();

    public static void RestoreUVList(ref List<Vector2>? list) => TakeBack(ref list);

    public static void RestoreVertexList(ref List<Vector3>? list) => TakeBack(ref list);

    public static void RestoreIndexList(ref List<int>? list) => TakeBack(ref list);

    static List<T> Lend<T>()
    {
        var list = ListCache<T>.GetList();
        UpdateMemoryUsageUI();
        return list;
    }

    static void TakeBack<T>(ref List<T>? list)
    {
        ListCache<T>.RestoreList(list);
        // Clearing the caller's variable through the ref keeps it from using a list that may by
        // then be lent to someone else.
        list = null;
        UpdateMemoryUsageUI();
    }

    /// <summary>Shows the size of the lent lists, and how many of all lists are lent.</summary>
    public static void UpdateMemoryUsageUI()
    {
        var size = ListCache<Vector2>.GetApproxUsedSize() + ListCache<Vector3>.GetApproxUsedSize() + ListCache<int>.GetApproxUsedSize();
        // With 1, 2 and 0 lists lent from pools of 64 each, the label ends in (3/192).
        var lent = ListCache<Vector2>.ReservedCount + ListCache<Vector3>.ReservedCount + ListCache<int>.ReservedCount;
        var all = ListCache<Vector2>.TotalCount + ListCache<Vector3>.TotalCount + ListCache<int>.TotalCount;
        ScreenLabelOverlay.TilemapCacheSize = $"{MiscUtils.GetSizeText(size)} ({lent}/{all})";
    }
}
