namespace Emberway;

/// <summary>
/// A node of the map: a section's template, the components on it and the possible next nodes. The map's nodes are read-only; each placed section uses
/// its own copy, so that the same node can occur twice in a row.
/// </summary>
public sealed class MapNodeDef : OrvData
{
    public const int TUTORIAL_STARTING_NODE_ID = 420;

    public int id;
    public int areaId;
    public MapNodeType_NOT_USED nodeType;
    public MapNodeAreaPosition areaPosition;
    public OutpostId outpostId;
    public CameraTransition inCamTransition;
    public Vector2 uiMapPos;
    public string mapSectionPath = "";
    public MapSection? cachedMapSection;
    public MapNodeType type;
    public EnviroAtmosphere? enviroAtmosphere;
    public MusicType music = MusicType.NONE;
    public List<NodeLink> nextLinks = [];
    public List<ConditionalMapNode> conditionalNodes = [];

    /// <summary>The height on the section at which the hero stops in an outpost.</summary>
    public float outpostYStopPos;

    public Vector2 bossSpawnPos;

    /// <summary>The section's name without its folder and its mood.</summary>
    public string SectionName => mapSectionPath[(mapSectionPath.LastIndexOf('/') + 1)..].Split('#')[0];

    public string OutpostName => LocalizationManager.GetText($"ui_outpost_name_{(int)outpostId}");

    public MapSection? GetMapSection()
    {
        if (!cachedMapSection.Exists())
            cachedMapSection = Game.LoadRes<SectionPlan>(mapSectionPath)?.Template;
        return cachedMapSection;
    }

    public void SetAsDirty() => cachedMapSection = null;

    public void UnloadDependencies()
    {
        cachedMapSection = null;
        foreach (var component in allComponents)
            component.visualMapSection = null;
    }

    public NodeLink? GetLinkFromPath(MapPathType mapPathType) => nextLinks.Find(link => link.pathType == mapPathType);

    public PlayerControlNC? GetPlayerControlOfType(PlayerControlNC.PlayerControlType type) =>
        playerControls.Find(control => control.controlTypes.Contains(type));

    public override string ToString() => $"Node [{id}]";

    // The components of a node. The lists are always visited in the same order.

    public List<BreakableNC> breakables = [];
    public List<SpawnerNC> spawners = [];
    public List<SplitPathChoiceNC> pathTriggers = [];
    public List<ObstacleNC> obstacles = [];
    public List<PickupNC> pickups = [];
    public List<SwitchNC> switches = [];
    public List<MerchantNC> shops = [];
    public List<EmberprintNC> emberprints = [];
    public List<TrunkNC> trunks = [];
    public List<PropNC> props = [];
    public List<SplitAreaChoiceNC> splitAreaChoices = [];
    public List<PlayerControlNC> playerControls = [];
    public List<WarpPortalNC> warpPortals = [];
    public List<GameModeChoiceNC> gameModeChoices = [];
    public List<FishingNookNC> fishingSpots = [];
    public List<TriggerNC> triggers = [];
    public List<EventNC> events = [];
    public List<CutSceneNC> cutScenes = [];
    public List<ClickableNC> clickables = [];
    public List<TutorialActionNC> tutorialActions = [];
    public List<ClickWarpNC> clickWarps = [];
    public List<Future1NC> future1s = [];
    public List<Future2NC> future2s = [];

    /// <summary>All components, in visiting order.</summary>
    public List<NodeComponent> allComponents = [];

    IList[] ListsInVisitingOrder =>
        [
            breakables,
            spawners,
            pathTriggers,
            pickups,
            obstacles,
            switches,
            shops,
            emberprints,
            props,
            trunks,
            splitAreaChoices,
            playerControls,
            warpPortals,
            gameModeChoices,
            fishingSpots,
            triggers,
            events,
            cutScenes,
            clickables,
            tutorialActions,
            clickWarps,
            future1s,
            future2s,
        ];

    /// <summary>
    /// Calls the function for each component, removes those that match the predicate, and copies all of them, including removed ones, into the clone.
    /// </summary>
    public void RunFuncOnLists(Action<NodeComponent>? func, Predicate<NodeComponent>? removal = null, MapNodeDef? newNodeClone = null)
    {
        var cloneLists = newNodeClone?.ListsInVisitingOrder;
        var lists = ListsInVisitingOrder;
        for (var kind = 0; kind < lists.Length; kind++)
        {
            var list = lists[kind];
            cloneLists?[kind].Clear();
            for (var i = 0; i < list.Count; i++)
            {
                var component = (NodeComponent)list[i]!;
                func?.Invoke(component);
                cloneLists?[kind].Add(component.Clone());
                if (removal is not null && removal(component))
                    list.RemoveAt(i--);
            }
        }
    }

    /// <summary>Adds a component to the list of its type.</summary>
    public void Add(NodeComponent component)
    {
        var list = ListsInVisitingOrder.First(list => list.GetType().GenericTypeArguments[0] == component.GetType());
        list.Add(component);
    }

    public void CollectComponents()
    {
        allComponents = [];
        RunFuncOnLists(allComponents.Add);
    }

    /// <summary>A copy with its own components, conditions and states.</summary>
    public MapNodeDef CloneForSection()
    {
        var copy = (MapNodeDef)MemberwiseClone();
        foreach (var (mine, theirs) in ListsInVisitingOrder.Zip(copy.NewLists()))
        {
            foreach (NodeComponent component in mine)
                theirs.Add(component.CloneForSection());
        }
        copy.nextLinks = [.. nextLinks];
        copy.conditionalNodes =
        [
            .. conditionalNodes.Select(entry => new ConditionalMapNode
            {
                nodeLink = entry.nodeLink,
                conditions = [.. entry.conditions.Select(condition => condition.Clone())],
            }),
        ];
        copy.CollectComponents();
        return copy;
    }

    IList[] NewLists()
    {
        breakables = [];
        spawners = [];
        pathTriggers = [];
        obstacles = [];
        pickups = [];
        switches = [];
        shops = [];
        emberprints = [];
        trunks = [];
        props = [];
        splitAreaChoices = [];
        playerControls = [];
        warpPortals = [];
        gameModeChoices = [];
        fishingSpots = [];
        triggers = [];
        events = [];
        cutScenes = [];
        clickables = [];
        tutorialActions = [];
        clickWarps = [];
        future1s = [];
        future2s = [];
        return ListsInVisitingOrder;
    }

    /// <summary>Resets all components for a section that has just been placed.</summary>
    public void Reset(MapSection currentSection)
    {
        foreach (var component in allComponents)
        {
            component.spawnedIntoWorldAtSomePoint = false;
            component.visualMapSection = currentSection;
            component.state = NodeComponent.State.NotActive;
            component.curActivationDelay = component.activationDelay;
            component.Reset();
            foreach (var condition in component.activationConditions)
                condition.Reset();
        }
        foreach (var entry in conditionalNodes)
        {
            foreach (var condition in entry.conditions)
                condition.Reset();
        }
    }

    /// <summary>Waiting components count down and spawn in every game state; spawned ones only tick while the run is being played.</summary>
    public void Tick(float dt)
    {
        for (var i = 0; i < allComponents.Count; i++)
        {
            var component = allComponents[i];
            if (component.state == NodeComponent.State.NotActive)
                component.TrySpawn(dt);
            if (component.state == NodeComponent.State.Active && Game.state == GameState.Playing)
                component.Tick(dt);
        }
    }
}
