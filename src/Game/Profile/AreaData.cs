namespace Emberway;

/// <summary>The areas that the hero has entered, and how often.</summary>
public sealed class AreaData
{
    public AreaInfo[] areaInfo = [];

    readonly Dictionary<int, AreaInfo> areaDic = [];

    /// <summary>Visits since they were last reported. The entries are not those of the profile.</summary>
    readonly Dictionary<int, AreaInfo> newAreaVisits = [];

    public AreaData Init()
    {
        foreach (var info in areaInfo)
            areaDic.TryAdd(info.areaId, info);
        return this;
    }

    public bool HasVisitedArea(int areaId) => areaDic.ContainsKey(areaId);

    /// <summary>True when it is the first visit ever.</summary>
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

    /// <summary>First visits reach the saved form here.</summary>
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
