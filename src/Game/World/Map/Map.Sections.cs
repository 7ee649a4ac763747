namespace Emberway;

/// <summary>Selects the next section and places it at the top of the road.</summary>
public static partial class Map
{
    static MapSection SpawnSection(MapNodeDef node) =>
        Scene.Instantiate(node.GetMapSection() ?? throw new InvalidOperationException($"{node} has no section at \"{node.mapSectionPath}\""));

    /// <summary>The next section was chosen by the player, or always follows the current one, so nothing can replace it.</summary>
    static bool nextIsChosen;

    /// <summary>A side path without its own end uses the end of the road.</summary>
    static MapNodeDef? EndOfRoad => currentEnvironment?.end ?? currentArea?.environmentDef?.end;

    static IEnumerator PrepareSectionsCR(int areaId)
    {
        foreach (var node in CurrentMap?.GetAreaNodes(areaId) ?? [])
        {
            foreach (var wait in Game.LoadRes<SectionPlan>(node.mapSectionPath)?.Prepare() ?? [])
                yield return wait;
        }
    }

    /// <summary>Some sections always have the same successor.</summary>
    static MapNodeDef? OnlyWayOn => currentMapNode is { nextLinks: [{ } link] } ? CurrentMap?.GetMapNode(link.toNodeId) : null;

    static void SpawnInOrderNextSection(int excludedId)
    {
        var bound = OnlyWayOn;
        var node = bound;
        if (node is null && spawnInEnd)
        {
            spawnInEnd = false;
            node = EndOfRoad;
        }
        node ??= currentEnvironment!.GetLoopingSection(excludedId);
        if (node is null)
            return;
        SetNextSection(node, MapPathType.Straight);
        nextIsChosen = bound is not null;
        if (node.nodeType == MapNodeType_NOT_USED.WorldEnd)
            Game.currentStats!.loopCount++;
    }

    static void ReplaceNextSection(MapNodeDef node, MapPathType startPathType)
    {
        // An end that is replaced by another section is placed later.
        spawnInEnd |= nextMapNode?.type == MapNodeType.END;
        DespawnSection(nextSection);
        SetNextSection(node, startPathType);
        nextIsChosen = true;
    }

    /// <summary>The sections after a node come from the node's area: a fork may lead into another area.</summary>
    static void FollowEnvironmentOf(MapNodeDef node)
    {
        if (CurrentMap?.GetMapArea(node.areaId)?.environmentDef is { } environment && environment != currentEnvironment)
            TakeEnvironment(environment);
    }

    static void TakeEnvironment(MapEnvironmentDef environment)
    {
        currentEnvironment = environment;
        environment.Init();
        Routines.Start(PrepareSectionsCR(environment.id), null, RoutineScope.Run);
    }

    static void SetNextSection(MapNodeDef node, MapPathType startPathType)
    {
        FollowEnvironmentOf(node);
        var section = SpawnSection(node);
        section.SetCurrentPath(startPathType);
        var x = currentSection!.GetExitPointWorldPos(LanePosition.CenterLane).X - section.GetEntryPointLocalPos(LanePosition.CenterLane).X - section.Min.X;
        section.MoveTo(new Vector3(x, currentSection.Max.Y, 0));
        nextSection = section;
        section.InitNodeData(node);
        nextMapNode = section.currentNode;
        MasterGrid.MasterGridUpdate(currentSection, section);
        currentInTransition = node.inCamTransition;
        currentMapNodeType = node.nodeType;
        if (currentInTransition != CameraTransition.None)
            camTransitionPhase1 = true;
    }

    /// <summary>Called when the player has chosen an area: its node comes next.</summary>
    public static bool SwapInNewNextNode(MapNodeDef? newNextNode)
    {
        if (newNextNode is null)
            return false;
        ReplaceNextSection(newNextNode, currentSection!.currentPath!.type);
        return true;
    }

    /// <summary>Called when the hero has taken a path: the node it leads to comes next. A node with only one exit has no choice.</summary>
    public static bool SwapInNodeSectionOfType(MapPathType fromPath)
    {
        if (currentMapNode is null || currentMapNode.nextLinks.Count <= 1 || CurrentMap?.GetNextNode(currentMapNode, fromPath, out var link) is not { } node)
            return false;
        ReplaceNextSection(node, link!.toNodePathType);
        return true;
    }

    /// <summary>Finds the first conditional successor whose conditions all hold.</summary>
    public static bool ConditionalNodeSwapCheck(out MapNodeDef? node, out NodeLink? link)
    {
        link = currentMapNode?.conditionalNodes.Find(entry => ConditionManager.MeetsAllConditions(Game.player, entry.conditions))?.nodeLink;
        node = link is null ? null : CurrentMap?.GetMapNode(link.toNodeId);
        return node is not null;
    }

    /// <summary>
    /// Called when something on the road has changed: if that opens another path, it comes next, unless the next section is already visible.
    /// </summary>
    public static void OpenConditionalWay()
    {
        if (
            !nextSection.Exists()
            || nextSection.Min.Y <= CameraController.Max.Y
            || !ConditionalNodeSwapCheck(out var node, out var link)
            || nextMapNode?.id == node!.id
        )
            return;
        ReplaceNextSection(node, link!.toNodePathType);
        ScreenHUD.instance.OrNone()?.NewPathRevealed();
    }

    /// <summary>
    /// The position at a given point of a lane. All three lanes advance together: a side lane only provides the x coordinate, which is blended during
    /// a lane change.
    /// </summary>
    public static void PlayerPathPosition(
        MapSection? section,
        LanePosition lane,
        LanePosition targetLane,
        float distance,
        float laneTransitionProgress,
        out Vector3 worldPos,
        out float progress
    )
    {
        worldPos = Vector3.Zero;
        progress = 0;
        if (!section.Exists() || section.currentPath is not { } path)
            return;
        path.GetLaneSpline(lane).EvaluateDist(distance, out var local, out progress);
        worldPos = section.Transform.TransformPoint(local);
        if (lane != LanePosition.CenterLane || targetLane != LanePosition.CenterLane)
            worldPos.Y = PointOf(LanePosition.CenterLane).Y;
        if (targetLane != lane)
            worldPos.X = float.Lerp(worldPos.X, PointOf(targetLane).X, laneTransitionProgress);

        Vector3 PointOf(LanePosition which)
        {
            path.GetLaneSpline(which).EvaluateDist(distance, out var point, out _);
            return section.Transform.TransformPoint(point);
        }
    }
}
