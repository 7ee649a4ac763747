namespace Emberway;

public static partial class Map
{
    /// <summary>Puts the node at the hero's feet and lets its area stream on from there. The run's own waves go on.</summary>
    public static void StreamFrom(MapNodeDef node)
    {
        Cleanup();
        camTransitionPhase1 = spawnInEnd = false;
        currentInTransition = CameraTransition.None;
        currentMapNodeType = node.nodeType;
        if (CurrentMap?.GetMapArea(node.areaId)?.environmentDef is { } environment)
            currentEnvironment = environment;
        currentEnvironment!.Init();
        PutUpFirst(node);
        SpawnInOrderNextSection(node.id);
        Routines.Start(PrepareSectionsCR(currentEnvironment), null, RoutineScope.Run);
    }

    static void PutUpFirst(MapNodeDef node)
    {
        currentSection = SpawnSection(node);
        currentSection.SetCurrentPath(MapPathType.Straight);
        currentSection.SetPosition(CameraController.worldBounds.Center.X, CameraController.Min.Y);
        currentSection.InitNodeData(node);
        currentMapNode = currentSection.currentNode;
    }
}
