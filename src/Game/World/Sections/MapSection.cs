namespace Emberway;

/// <summary>The placed section of a map node: its tile maps, its paths and the queries on them.</summary>
public sealed partial class MapSection : Component
{
    /// <summary>The section's length for the hero, which is the length of the centre lane.</summary>
    public float totalDistance;

    public List<MapPath> paths = [];

    /// <summary>The ceiling's alpha while the hero is under it.</summary>
    public float ceilingFadeAlpha = 0.3f;

    public TileMap[] tileMaps = [];
    public TileMap? floorTileMap;
    public TileMap? objectTileMap;
    public TileMap? ceilingTileMap;
    public TileMap? overTileMap;
    public Bounds tilemapBounds;
    public MapPath? currentPath;
    public int currentPathIndex;
    public MapPathType[] totalPathTypes = [];
    public MapNodeDef? currentNode;

    /// <summary>The height at which the hero stops in an outpost, in world coordinates.</summary>
    public float currentOutpostYStop;

    public EnviroGenerator? enviroGenerator;
    public bool ceilingFaded;

    /// <summary>The plan that the section was created from.</summary>
    public SectionPlan? Plan { get; set; }

    public Transform transform => Transform;

    public Bounds TilemapWorldBounds => tilemapBounds with { Center = tilemapBounds.Center + Transform.Position };

    public Vector3 Max => TilemapWorldBounds.Max;

    public Vector3 Min => TilemapWorldBounds.Min;

    public Vector3 MapBotLeft => Min;

    public void SetPosition(float x, float y) => MoveTo(new Vector3(x - TilemapWorldBounds.Extents.X, y, 0));

    protected override void OnCreate()
    {
        Plan?.Furnish(this);
        tileMaps = [.. Object.GetAllInChildren<TileMap>()];
        floorTileMap = Named("floor");
        objectTileMap = Named("object");
        overTileMap = Named("over");
        ceilingTileMap = Named("ceiling");
        tilemapBounds = tileMaps.Length == 0 ? default : tileMaps.Select(map => map.LocalMapBounds).Aggregate((all, next) => all.Encapsulate(next));
    }

    TileMap? Named(string name) => Array.Find(tileMaps, map => map.Name == name);

    protected override void OnEnable()
    {
        Game.onGlobalColorChange += SetTileMapColor;
        SetTileMapColor(Game.globalColor);
    }

    protected override void OnDisable() => Game.onGlobalColorChange -= SetTileMapColor;

    /// <summary>Assigns a node to the section and resets all its components.</summary>
    public void InitNodeData(MapNodeDef node)
    {
        currentNode = node.CloneForSection();
        Map.CurrentMap?.RegisterPlaced(currentNode);
        enviroGenerator = null;
        currentNode.Reset(this);
        ceilingFaded = false;
        if (ceilingTileMap.Exists())
            ceilingTileMap.Color = Color.White;
        RebuildPathTypes();
        if (node.nodeType == MapNodeType_NOT_USED.Outpost)
            currentOutpostYStop = Transform.TransformPoint(new Vector3(0, node.outpostYStopPos, 0)).Y;
        if (node.enviroAtmosphere is not null)
            enviroGenerator = new EnviroGenerator(node.enviroAtmosphere, this);
    }

    public void Tick(float dt)
    {
        if (currentNode is null || !this.Exists())
            return;
        currentNode.Tick(dt);
        if (Game.IsPaused() && Game.focus != GameFocus.TownNode)
            return;
        enviroGenerator?.Tick(dt);
        SwayScenery(dt);
    }

    /// <summary>Spawns all components whose conditions allow it, because the camera is about to show the section.</summary>
    public void SpawnAll()
    {
        if (currentNode is null)
            return;
        foreach (var component in currentNode.allComponents)
        {
            if (component.state == NodeComponent.State.NotActive && component.CanSpawn() && component.NoSpawnDelay(0))
                component.SpawnNow();
        }
    }

    public List<Vector3> GetRandomSpawnPositions(Vector3 worldPos, float radius) =>
        MasterGrid.NodePositionsInBlock(worldPos, (int)(radius * 2), static node => node.walkable);

    /// <summary>A random walkable position near the point, or the point itself when there is none.</summary>
    public Vector3 GetRandomSpawnPosition(Vector3 worldPos, float radius)
    {
        var positions = GetRandomSpawnPositions(worldPos, radius);
        if (positions.Count == 0)
            return worldPos;
        var reach = MasterGrid.AStarNodeRadius;
        return positions.RandElement() + new Vector3(Rng.Range(-reach, reach), Rng.Range(-reach, reach), 0);
    }
}
