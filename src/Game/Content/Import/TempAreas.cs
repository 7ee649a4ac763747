namespace Emberway;

/// <summary>The imported table of areas.</summary>
public sealed class TempAreas
{
    public List<TempAreaData> areas = [];
}

public sealed class TempAreaData : OrvDefinition
{
    public int areaId;
    public int zoneId;
    public AreaDifficulty[] difficulties = [];
    public AreaRewardOverride[] areaRewardOverrides = [];

    /// <summary>The area's first clear gives a spin of the slot machine.</summary>
    public bool slotsOpportunity;
}
