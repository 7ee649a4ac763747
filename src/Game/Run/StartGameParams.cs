namespace Emberway;

/// <summary>What a run is. It stays known after the run, so that it can be started again.</summary>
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

    /// <summary>The level selection shows the area's wall fall when this run completes it.</summary>
    public bool showWallCrumbleIfComplete = zoneArea is MapZoneArea { showingWall: true };

    public long battleId = -1;
}
