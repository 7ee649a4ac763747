namespace Emberway;

public sealed class MapZoneDef : OrvData, IZone
{
    public int id;

    /// <summary>The zone's areas in order: an area's number is its index plus 1.</summary>
    public List<MapZoneArea> areas = [];

    public Color color = Color.White;
    public Vector2 localPos;

    /// <summary>Set by the battle tab, depending on the next zone.</summary>
    public bool nextZoneLocked;

    public string Name => LocalizationManager.GetText($"zone_name_{id}");

    public string Desc => LocalizationManager.GetText($"zone_desc_{id}");

    /// <summary>The sprite's name, which is stored in the text tables.</summary>
    public string Icon => LocalizationManager.GetText($"zone_icon_{id}");

    public string AssetName => $"Zone_{id}";

    public bool Locked => false;

    public object GetSceneObject() => this;

    public int GetId() => id;

    public IArea? GetCurrentIArea() => areas.RandElement();
}
