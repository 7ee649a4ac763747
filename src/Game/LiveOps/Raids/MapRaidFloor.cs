/*
 * Joins a map area with the waves and distance tweak of one raid floor and offers them through
 * IArea. Texts and icons are chosen by the raid's id, not the floor's, so floors of the same raid
 * share them.
 */
namespace Emberway;

/// <summary>One floor of a raid: an area of the map with its own waves of monsters.</summary>
public sealed class MapRaidFloor : IArea
{
    public int id;
    public int raidId;
    public MapAreaDef? def;
    public List<RaidFloorWave> floorWaves = [];
    public float totalDistanceTweak;

    public string Name => LocalizationManager.GetText($"raid_name_{TextId}");

    public string Desc => LocalizationManager.GetText($"raid_desc_{TextId}");

    public string Hint => LocalizationManager.GetText($"area_hint_{TextId}");

    public string Icon => $"raid_icon_{TextId}";

    public string LargeIcon => $"raid_icon_large_{TextId}";

    /// <summary>
    /// A floor without an area uses 0, which gives keys such as raid_name_0.
    /// </summary>
    int TextId => def is null ? 0 : raidId;

    public int GetId() => id;

    public MapAreaDef? GetMapAreaDef() => def;

    /// <summary>
    /// Makes a new list at each call, so adding to it doesn't change the floor, but the waves in it
    /// are the same objects.
    /// </summary>
    public List<IAreaWave> GetAreaWaves() => [.. floorWaves];

    public float GetTotalDistanceTweak() => totalDistanceTweak;

    public void SetTotalDistanceTweak(float val) => totalDistanceTweak = val;

    public string GetName() => Name;

    public override string ToString() => def?.Name ?? "NO-DEF";
}
