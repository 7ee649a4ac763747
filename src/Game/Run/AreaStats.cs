namespace Emberway;

/// <summary>How the run has gone in its area.</summary>
public sealed partial class AreaStats(MapAreaDef area, IArea zoneArea)
{
    public MapAreaDef area = area;
    public IArea zoneArea = zoneArea;
    public int kills;
    public int totalSpawned;
    public float time;
}
