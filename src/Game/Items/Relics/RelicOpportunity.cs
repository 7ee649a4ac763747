namespace Emberway;

/// <summary>A relic that can be found in an area today.</summary>
public sealed class RelicOpportunity
{
    public MapModeDifficulty difficulty;
    public int areaId;
    public int relicId;
    public bool collected;
}
