namespace Emberway;

/// <summary>Values that depend on the place or the day.</summary>
public static partial class DefManager
{
    /// <summary>The price of a fire. Areas without one of their own share one record, which then names the area asked for last.</summary>
    public static EmberprintSettingsDef GetEmberprintSettings(int areaId)
    {
        if (Array.Find(globalPlayerDataFile.emberprintSettings, settings => (int)settings.areaId == areaId) is { } own)
            return own;
        var shared = globalPlayerDataFile.fallbackEmberprintSettings;
        shared.areaId = (Areas)areaId;
        return shared;
    }

    /// <summary>The event whose window holds now, both ends included; else the first one that always goes on.</summary>
    public static ChestDistanceEventDef? GetCurrentChestEventDef()
    {
        var now = ServerManager.CurrentDateTime;
        var events = _chestDataFile.chestEventDefs;
        return Array.Find(events, dated => !dated.isDefault && dated.startTime.ToDateTime <= now && now <= dated.endTime.ToDateTime)
            ?? Array.Find(events, always => always.isDefault);
    }
}
