/*
 * Rows that link a raid's floor to a map area, a floor type and the name of an asset.
 */
namespace Emberway;

/// <summary>The imported table of the raids' floors.</summary>
public sealed class TempFloors
{
    public List<TempRaidFloorData> floors = [];
}

public sealed class TempRaidFloorData : OrvDefinition
{
    public int raidId;
    public int mapAreaId;
    public RaidFloorType floorType;
    public string floorAssetName = "";
}

public enum RaidFloorType
{
    Normal = 0,
    Boss = 1,
}
