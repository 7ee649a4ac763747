namespace Emberway;

/// <summary>Special nodes of the road: outposts, forks and portals.</summary>
public sealed partial class Player
{
    public bool InOutpost => NodeType == MapNodeType_NOT_USED.Outpost;

    public bool OnSpecialNode => NodeType != MapNodeType_NOT_USED.Normal;

    MapNodeType_NOT_USED NodeType => onSection.OrNone()?.currentNode?.nodeType ?? MapNodeType_NOT_USED.Normal;

    /// <summary>The area in which the run started.</summary>
    public MapAreaDef? currentArea => Game.currentStartGameParams?.area;

    public void SpecialNodeCheck(MapNodeType_NOT_USED newNodeType)
    {
        if (newNodeType == MapNodeType_NOT_USED.Normal)
            return;
        if (newNodeType == MapNodeType_NOT_USED.Outpost)
            EnterOutpost();
        else if (newNodeType == MapNodeType_NOT_USED.AreaSplit)
            EnterSpecialNode(playerCanUseInput: false, camCenterOnPlayer: false, OnAreaSplitArrival);
        else if (newNodeType is MapNodeType_NOT_USED.WarpZone or MapNodeType_NOT_USED.GameModeChoice or MapNodeType_NOT_USED.Minigame)
            EnterSpecialNode(playerCanUseInput: false, camCenterOnPlayer: false, OnWarpZoneArrival);
        CleanupSuperAbility();
    }

    public void EnterOutpost()
    {
        reachedOutpostCenter = false;
        if (onSection.OrNone()?.currentNode is { } node)
            OnOutpostArrival?.Invoke(node);
        EnterSpecialNode(playerCanUseInput: true, camCenterOnPlayer: true, null);
        if (Emberprint.instance.OrNone() is not { } fire)
            return;
        // The hero may enter the same outpost again.
        ScreenHUD.OnSucessfulEmberprint -= fire.EmberPrinted;
        ScreenHUD.OnSucessfulEmberprint += fire.EmberPrinted;
    }

    void EnterSpecialNode(bool playerCanUseInput, bool camCenterOnPlayer, Action? onArriveEvent)
    {
        onArriveEvent?.Invoke();
        Game.playerCanUseInput = playerCanUseInput;
        specialAttack.ResetSpecial();
        if (camCenterOnPlayer)
            CameraController.state = CameraState.FollowPlayerCenter;
        onSection.OrNone()?.SpawnAll();
    }

    void LeaveSpecialNode(Action? onLeaveEvent, bool playerCanUseInput)
    {
        onLeaveEvent?.Invoke();
        Game.playerCanUseInput = playerCanUseInput;
    }

    /// <summary>A warp leaves a special node in the same way as running does.</summary>
    public void LeaveNode()
    {
        (leavingOutpost, reachedOutpostCenter) = (false, false);
        ContinueWalking();
        if (OnSpecialNode)
            LeaveNodeOf(NodeType);
    }

    public void MadeWarpZoneChoice(WarpPortalNC portal) => WarpPortal.Warp(portal);

    /// <summary>Called when the hero arrives at a pond.</summary>
    public void MadeFishingChoice(FishNookDef nookDef) => FishingManager.Enter(nookDef);

    /// <summary>Called when the player has chosen a way at the fork.</summary>
    public void MadeNodeChoice(MapNodeDef choice)
    {
        ContinueWalking();
        if (Map.SwapInNewNextNode(choice))
            PlayerManager.areaData.VisitArea(choice.areaId);
    }
}
