namespace Emberway;

/// <summary>The streamed level: always the section that the camera shows and the one above it.</summary>
public static partial class Map
{
    public static MapNodeDef? currentMapNode;
    public static MapNodeDef? nextMapNode;
    public static MapSection? currentSection;
    public static MapSection? nextSection;
    public static IZone? currentZone;
    public static IArea? currentZoneArea;
    public static MapAreaDef? currentArea;
    public static MapEnvironmentDef? currentEnvironment;
    public static SpawnLogic? monsterSpawning;
    public static WaveType latestWaveType;
    public static CameraTransition currentInTransition;
    public static MapNodeType_NOT_USED currentMapNodeType;

    /// <summary>The camera still has to move to the following section.</summary>
    public static bool camTransitionPhase1;

    /// <summary>The next section to be placed is the last one of the environment.</summary>
    public static bool spawnInEnd;

    public static bool hasBossWave;

    public static MapNodesDef? CurrentMap
    {
        get => Game.Def.AdventureMap;
        set => Game.Def.AdventureMap = value!;
    }

    /// <summary>The area from the run's start parameters.</summary>
    public static MapAreaDef? CurrentArea => Game.currentStartGameParams?.area;

    public static MapAreaType? GetCurrentAreaType() => currentMapNode is null ? null : CurrentArea?.areaType;

    /// <summary>The section at the height of that position.</summary>
    public static MapSection? GetCurrentSection(Vector3 worldPos) =>
        currentSection.Exists() && worldPos.Y < currentSection.Max.Y ? currentSection : nextSection.OrNone();

    public static void SetMap(MapNodesDef map, StartGameParams gameParams)
    {
        camTransitionPhase1 = false;
        currentInTransition = CameraTransition.None;
        currentMapNodeType = MapNodeType_NOT_USED.Normal;
        CurrentMap = map;
        Cleanup();
        ChooseArea(gameParams);
        TakeEnvironment(currentArea!.environmentDef!);
        (spawnInEnd, latestWaveType) = (false, WaveType.NORMAL);

        var firstSteps = gameParams.entryPoint == StartGameEntryPoint.Tutorial ? map.GetMapNode(MapNodeDef.TUTORIAL_STARTING_NODE_ID) : null;
        PutUpFirst(firstSteps ?? currentEnvironment!.start!);

        BeginWaves();
        SpawnInOrderNextSection(-1);
        Game.currentStats!.areaStats = new AreaStats(currentArea, currentZoneArea);
    }

    static void BeginWaves()
    {
        monsterSpawning = new SpawnLogic();
        monsterSpawning.Init(AI_DefManager.wavesData.waves, currentZoneArea!.GetAreaWaves());
        monsterSpawning.OnEnterNewWave += MonsterSpawning_OnEnterNewWave;
        hasBossWave = monsterSpawning.hasBossWave;
        ResetProgress();
    }

    static void ChooseArea(StartGameParams gameParams)
    {
        currentZone = gameParams.zone;
        heldRoad = null;
        if (gameParams.type is StartGameType.NOT_USED_1 or StartGameType.MapMode)
        {
            currentZoneArea = gameParams.zoneArea;
        }
        else if (gameParams.type == StartGameType.Raid)
        {
            MapRaids.currentFloor++;
            currentZoneArea = currentZone?.GetCurrentIArea();
        }
        else
        {
            // All other types of runs set their area themselves, and use that area's waves or none.
            currentArea = gameParams.area ?? throw new InvalidOperationException($"A run of type {gameParams.type} names no area");
            currentZoneArea = gameParams.zoneArea ?? currentArea.side;
            return;
        }
        currentArea = currentZoneArea?.GetMapAreaDef();
    }

    public static void Tick(float dt)
    {
        if (Game.state is GameState.Playing or GameState.Cutscene or GameState.CreditsRoll or GameState.ViewingTownNode)
        {
            if (!currentSection.Exists())
                return;
            // Without a following section the road stops, so that the camera never shows an empty world.
            if (currentSection.Max.Y < CameraController.Min.Y && nextSection.Exists())
                RetireCurrentSection();
            else if (currentInTransition != CameraTransition.None)
                StepCameraTransition();
        }
        currentSection.OrNone()?.Tick(dt);
        nextSection.OrNone()?.Tick(dt);
        if (currentSection.Exists() && Game.player.Exists() && Game.player.IsAlive())
            TickRun(dt);
    }

    static void TickRun(float dt)
    {
        var distance = Game.currentStats!.distance;
        // During a pause or a stop at an outpost no waves spawn, so that they can't pile up above the screen.
        if (Game.NotPaused() && !Game.player.OnSpecialNode)
            monsterSpawning?.Tick(distance, dt);
        UpdateProgress(distance);
    }

    static void RetireCurrentSection()
    {
        currentSection!.HandOverTallScenery(nextSection!);
        DespawnSection(currentSection);
        currentSection = nextSection;
        currentMapNode = nextMapNode;
        nextSection = null;
        nextMapNode = null;
        SpawnInOrderNextSection(currentMapNode!.id);
    }

    public static void Cleanup()
    {
        AStar.Clear();
        DespawnSection(currentSection);
        DespawnSection(nextSection);
        currentSection = null;
        nextSection = null;
    }

    [StaticReset]
    public static void Reset()
    {
        currentSection = nextSection = null;
        currentMapNode = nextMapNode = null;
        currentZone = null;
        currentZoneArea = null;
        currentArea = null;
        currentEnvironment = null;
        heldRoad = null;
        monsterSpawning = null;
        spawnInEnd = camTransitionPhase1 = nextIsChosen = false;
        pan = null;
        currentInTransition = CameraTransition.None;
        latestWaveType = WaveType.NORMAL;
        totalDistance = totalDistancePlusTweak = progress = progressWOTweak = finalWaveEndDistance = totalDistancePastEstimate = 0;
        lastStretch = null;
        hasBossWave = false;
        currentMapNodeType = MapNodeType_NOT_USED.Normal;
    }

    public static void DespawnSection(MapSection? section)
    {
        if (!section.Exists())
            return;
        section.CleanupTilemaps();
        if (Game.player.Exists() && Game.player.onSection == section)
            Game.player.onSection = null;
        section.Object.Destroy();
    }

    static void MonsterSpawning_OnEnterNewWave(WaveType type, Wave wave)
    {
        // A later wave can't cancel the end of the level, and a boss takes precedence over a plain end.
        if (latestWaveType is not (WaveType.END_OF_LEVEL or WaveType.BOSS) || type == WaveType.BOSS)
            latestWaveType = type;
        if (type is WaveType.END_OF_LEVEL or WaveType.BOSS)
            spawnInEnd = true;
        var player = Game.player;
        // Sections that the player has chosen, or that belong to the hero's section, still come first.
        if (
            !spawnInEnd
            || nextIsChosen
            || !player.Exists()
            || player.onSection != currentSection
            || player.PlayerDistanceLeftOnSection() <= Game.Def.mapNodeSafeLoadDist
        )
            return;
        if (EndOfRoad is { } end)
            ReplaceNextSection(end, currentSection!.currentPath!.type);
        spawnInEnd = false;
    }

    /// <summary>
    /// Places the node at the hero's position and streams its area from there. The run's own road is kept when the area is a different one.
    /// </summary>
    public static void StreamFrom(MapNodeDef node)
    {
        Cleanup();
        ChangeRoad(CurrentMap?.GetMapArea(node.areaId));
        camTransitionPhase1 = false;
        // The last wave isn't started again, but the road still has to end.
        spawnInEnd = latestWaveType is WaveType.END_OF_LEVEL or WaveType.BOSS;
        currentInTransition = CameraTransition.None;
        TakeEnvironment(CurrentMap?.GetMapArea(node.areaId)?.environmentDef ?? currentEnvironment!);
        PutUpFirst(node);
        SpawnInOrderNextSection(node.id);
    }

    static void PutUpFirst(MapNodeDef node)
    {
        currentSection = SpawnSection(node);
        currentSection.SetCurrentPath(MapPathType.Straight);
        currentSection.SetPosition(CameraController.worldBounds.Center.X, CameraController.Min.Y);
        currentSection.InitNodeData(node);
        currentMapNode = currentSection.currentNode;
        currentMapNodeType = node.nodeType;
    }
}
