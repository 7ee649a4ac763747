namespace Emberway;

/// <summary>To another place of the map in the middle of a run.</summary>
public sealed partial class Game
{
    /// <param name="resetPlayer">Without it he goes on as he is: a detour costs him nothing.</param>
    public static void WarpToNode(MapNodeDef node, bool continueWalking, bool pCanUseInput, bool resetPlayer)
    {
        CameraController.Reset();
        SceneCleanup();
        // At once, not on the next step: it would take the new road's sections with it.
        AssetCleanup();
        Map.StreamFrom(node);
        if (resetPlayer)
            player.Reset();
        SetPlayerToNewAreaAndNode(Map.CurrentMap?.GetMapArea(node.areaId));
        if (resetPlayer)
            player.KillPerkBuddies();
        else
            player.SpawnInPerkBuddies();
        CameraController.SnapToPlayer();
        CameraController.SetState(CameraState.FollowPlayer);
        if (continueWalking)
            player.ContinueWalking();
        playerCanUseInput = pCanUseInput;
        player.SpecialNodeCheck(node.nodeType);
    }

    /// <summary>To where the area begins.</summary>
    public static void WarpToArea(MapAreaDef area)
    {
        if (Map.CurrentMap?.GetFirstNodeOfArea(area) is { } node)
            WarpToNode(node, true, true, false);
        else
            Log.Error($"{area.Name} has no beginning to go to");
    }

    /// <summary>Puts him at the beginning of the road as it stands.</summary>
    public static void SetPlayerToNewAreaAndNode(MapAreaDef? area)
    {
        PlayAreaMusic(area);
        playerCanUseInput = true;
        player.distanceOnSection = 0;
        player.onSection = Map.currentSection;
        if (area is not null)
            player.EnterNewArea(area);
        player.SnapToPath();
    }

    /// <summary>Moves him to where a component stands; gives its place, or zero when the node has no such one.</summary>
    public static Vector3 JumpToComponentOnNode(MapNodeDef node, long componentId)
    {
        if (Map.currentSection is not { } section || node.playerControls.Find(control => control.globalId == componentId) is not { } component)
            return Vector3.Zero;
        var place = new Vector3(component.WorldPos, 0);
        player.distanceOnSection = section.DistOnPathFromWorldPos(place, LanePosition.CenterLane);
        return place;
    }
}
