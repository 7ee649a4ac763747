using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>An area as an entry of a list, with the difficulties at which it can be played.</summary>
public sealed class MapModeNodeDef
{
    public bool enabled;
    public int areaId;
    public Vector2 localPos;
    public AreaDifficulty[] difficulties = [];

    [JsonIgnore]
    public bool initialized;

    public string Name => AreasExtensions.Name(areaId);

    public string Desc => Game.TEXT($"area_desc_{areaId}");

    public string Hint => Game.TEXT($"area_hint_{areaId}");

    public string Icon => $"area_icon_{areaId}";

    public string LargeIcon => $"area_icon_large_{areaId}";

    public MapNodeDef? StartNode => Map.CurrentMap?.GetMapArea(areaId)?.environmentDef?.start;

    public void Init() => initialized = true;

    /// <summary>The first difficulty counts.</summary>
    public void ModifyMonsterLevel(ref int level) => level += difficulties.FirstOrDefault()?.monsterLevel ?? 0;
}
