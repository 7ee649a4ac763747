namespace Emberway;

/// <summary>The waves and difficulty of an area beside the road: a dungeon has waves, a minigame or a fishing spot has none.</summary>
public sealed class SideArea(MapAreaDef def) : IArea
{
    public List<AreaWave> areaWaves = [];

    /// <summary>
    /// A single one as a rule. Its monster level also holds for those who come in by a door; nobody pays its energy, but a revive is priced by it.
    /// </summary>
    public List<AreaDifficulty> difficulties = [];

    public float totalDistanceTweak;

    public AreaDifficulty Difficulty => difficulties.FirstOrDefault() ?? new AreaDifficulty();

    public int GetId() => def.id;

    public MapAreaDef GetMapAreaDef() => def;

    public List<IAreaWave> GetAreaWaves() => [.. areaWaves];

    public float GetTotalDistanceTweak() => totalDistanceTweak;

    public void SetTotalDistanceTweak(float val) => totalDistanceTweak = val;

    public string GetName() => def.Name;
}
