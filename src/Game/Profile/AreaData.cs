namespace Emberway;

/// <summary>The areas that the hero has entered, with the number of visits.</summary>
public sealed class AreaData
{
    public AreaInfo[] areaInfo = [];

    readonly Dictionary<int, AreaInfo> areaDic = [];

    /// <summary>Visits since the last report. These entries are separate from those of the profile.</summary>
    readonly Dictionary<int, AreaInfo> newAreaVisits = [];

    public AreaData Init()
    {
        foreach (var info in areaInfo)
            areaDic.TryAdd(info.areaId, info);
        return this;
    }

    public bool HasVisitedArea(int areaId) => areaDic.ContainsKey(areaId);

    /// <summary>Returns true on the first visit to the area.</summary>
    public bool VisitArea(int areaId)
    {
        Count(newAreaVisits, areaId);
        return Count(areaDic, areaId);
    }

    public AreaInfo[] GetAndClearNewVisitsForServer()
    {
        AreaInfo[] visits = [.. newAreaVisits.Values];
        newAreaVisits.Clear();
        return visits;
    }

    /// <summary>Copies the table to the saved array. New areas are only saved after this.</summary>
    public void WriteBack() => areaInfo = [.. areaDic.Values];

    static bool Count(Dictionary<int, AreaInfo> table, int areaId)
    {
        var first = !table.TryGetValue(areaId, out var info);
        if (info is null)
            table.Add(areaId, info = new AreaInfo { areaId = areaId });
        info.visitCount++;
        info.dirty = true;
        return first;
    }
}
