/*
 * Describes an area as a zone lists it: its waves, difficulties, rewards and place on the map. It
 * has an id of its own, while icons and texts are keyed by the id of the MapAreaDef it points to.
 * The IArea methods mostly pass on the fields.
 */
namespace Emberway;

/// <summary>One playable area of a zone.</summary>
public sealed class MapZoneArea : IArea
{
    public int id;
    public MapAreaDef? def;
    public Color color = Color.White;
    public Vector2 localPos = new(0, -10);

    /// <summary>The position of the area's wall on the battle map.</summary>
    public Vector2 wallLocalPos;

    public List<AreaWave> areaWaves = [];
    public List<AreaDifficulty> difficulties = [];
    public List<Condition> activeConditions = [];
    public List<AreaRewardOverride> rewardOverrides = [];
    public int mapZoneId;
    public bool slotsOpportunity;

    /// <summary>Added to the run's total distance for the progress bar.</summary>
    public float totalDistanceTweak;

    /// <summary>True while the level selection shows the wall.</summary>
    public bool showingWall;

    public string Name
    {
        get
        {
            var zone = Map.CurrentMap?.GetMapZone(mapZoneId);
            return LocalizationManager
                .GetText("ui_common_area_name")
                .Replace("{ZONENAME}", zone?.Name ?? "")
                .Replace("{INDEX}", ((zone?.areas.IndexOf(this) ?? -1) + 1).ToString());
        }
    }

    public string Icon => $"area_icon_{DefId}";

    public string LargeIcon => $"area_icon_large_{DefId}";

    public string Hint => LocalizationManager.GetText($"area_hint_{DefId}");

    public string Desc => LocalizationManager.GetText($"area_desc_{DefId}");

    int DefId => def?.id ?? 0;

    public int GetId() => id;

    public MapAreaDef? GetMapAreaDef() => def;

    /// <summary>
    /// Builds a new list on each call, so adding or removing entries there leaves areaWaves
    /// unchanged.
    /// </summary>
    public List<IAreaWave> GetAreaWaves() => [.. areaWaves];

    public float GetTotalDistanceTweak() => totalDistanceTweak;

    public void SetTotalDistanceTweak(float val) => totalDistanceTweak = val;

    public string GetName() => Name;

    public void ModifyMonsterLevel(ref int level)
    {
        // Only the first difficulty counts, and it is added: level 12 with monsterLevel 3 becomes
        // 15. With no difficulties the level stays as it was.
        if (difficulties.Count > 0)
            level += difficulties[0].monsterLevel;
    }

    public override string ToString() => def?.Name ?? "NO-DEF";
}
