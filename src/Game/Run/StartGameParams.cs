namespace Emberway;

/// <summary>The settings of a run. They are kept after the run, so that it can be repeated.</summary>
public sealed class StartGameParams(
    StartGameType type,
    MapAreaDef? area,
    AreaDifficulty? difficulty,
    IArea? zoneArea,
    IZone? zone,
    StartGameEntryPoint entryPoint
)
{
    public const int VELL_TOWN_ID = 422;

    public StartGameType type = type;
    public IZone? zone = zone;
    public IArea? zoneArea = zoneArea;
    public MapAreaDef? area = area;
    public int startingNodeId;
    public int loopCount;
    public AreaDifficulty? difficulty = difficulty;
    public StartGameEntryPoint entryPoint = entryPoint;

    /// <summary>True when the level selection has to show the area's wall crumbling after this run has completed the area.</summary>
    public bool showWallCrumbleIfComplete = zoneArea is MapZoneArea { showingWall: true };

    /// <summary>The event that gives chests for the distance of this run.</summary>
    public ChestDistanceEventInst? chestEventInst;

    public long battleId = -1;
}
