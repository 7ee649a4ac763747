namespace Emberway;

/// <summary>The map itself: background tiles, nodes, and the hero's marker on the next area.</summary>
public sealed partial class InnerScreenBattle
{
    const string AtlasPath = "Atlases/MapAtlas";

    /// <summary>How far a node's wall and icons extend beyond its position.</summary>
    const float Margin = 90;

    /// <summary>The view is centred above the hero, so that the star bar doesn't cover the next areas.</summary>
    const float LookAhead = 24;
    const float GlideTime = 0.7f;

    readonly List<CmpMapNode> mapNodes = [];
    readonly List<CmpMapBackground> mapBGs = [];
    SpriteSet? mapAtlas;
    CmpMapNode? selectedNode;
    CmpNodeSelection? selection;
    int curDifficultyStars;
    int totalDifficultyStarShards;
    int totalStarShards;

    Transform Mask_T = null!;
    UIPanel Mask_UIPanel = null!;
    UIScrollView Mask_UIScrollView = null!;
    Transform MapGrid_T = null!;
    UIGrid MapGrid_UIGrid = null!;
    OrvButton RecenterButton_OrvButton = null!;
    UIWidget RecenterContainer_UIWidget = null!;

    /// <summary>Added to the position of every node.</summary>
    public Vector2 nodesOffset;

    Rect MapBounds() => new(-MapGrid_UIGrid.CellWidth / 2f, 0, MapGrid_UIGrid.CellWidth, MapGrid_UIGrid.CellHeight * DefManager.mapModeFile.numBackgrounds);

    public void SetCurrentNodeStatus(bool respawn)
    {
        SpawnBackgrounds();
        if (!CrumblePending)
        {
            SetCurrentNodes(respawn);
            ShowProgressFrame();
        }
        Recenter();
        ShowProgress();
    }

    void SpawnBackgrounds()
    {
        UIComponents.CleanupOrvCmpList(mapBGs);
        mapAtlas ??= Game.LoadRes<SpriteSet>(AtlasPath);
        for (var i = 0; i < DefManager.mapModeFile.numBackgrounds; i++)
        {
            var tile = CmpMapBackground.Spawn(MapGrid_T);
            tile.SetContent(mapAtlas, $"map{i + 1}");
            tile.transform.SiblingIndex = i;
            tile.gameObject.SetActive(true);
            mapBGs.Add(tile);
        }
        MapGrid_UIGrid.Reposition();
    }

    /// <summary>
    /// Creates the nodes again. The hero's marker is placed on the first area that isn't completed at this difficulty, or on the last area.
    /// </summary>
    public void SetCurrentNodes(bool respawn)
    {
        selection?.transform.SetParent(Mask_T, false);
        UIComponents.CleanupOrvCmpList(mapNodes);
        curDifficultyStars = totalDifficultyStarShards = totalStarShards = 0;
        selectedNode = null;
        var zones = Game.Def.AdventureMap.mapZoneDefs;
        var current = Progress.GetCurrentAreaId(selectedDifficulty);
        for (var i = 0; i < zones.Length; i++)
        {
            zones[i].nextZoneLocked = i + 1 < zones.Length && zones[i + 1].Locked;
            foreach (var area in zones[i].areas)
                AddNode(zones[i], area, area == zones[i].areas[^1] && i < zones.Length - 2, area.id == current);
        }
    }

    void AddNode(MapZoneDef zone, MapZoneArea area, bool walled, bool isNext)
    {
        totalDifficultyStarShards++;
        totalStarShards += area.difficulties.Count;
        var node = CmpMapNode.Spawn(Mask_T);
        node.transform.LocalPosition = new Vector3(zone.localPos + area.localPos + nodesOffset, 0);
        node.SetContent(zone, area, ClickedNode, walled, selectedDifficulty);
        node.SetWall(area.wallLocalPos);
        node.gameObject.SetActive(true);
        curDifficultyStars += node.hasCompletedDifficulty ? 1 : 0;
        mapNodes.Add(node);
        if (!isNext)
            return;
        selectedNode = node;
        selection ??= CmpNodeSelection.Spawn(node.Node_T);
        selection.transform.SetParent(node.Node_T, false);
        selection.transform.LocalPosition = Vector3.Zero;
        node.SetSelected();
        selection.PointTo(node);
    }

    static MapInfo Progress => PlatformManager.saveData!.playerData.mapCompletion;

    void ClickedNode(CmpMapNode cmp)
    {
        if (!inTransition)
            UI.ShowLevelSelectPopup(cmp.area, cmp.area.def, cmp.zone, selectedDifficulty);
    }

    float HeroView => (selectedNode?.transform.LocalPosition.Y ?? 0) + LookAhead;

    public void Recenter() => LookAt(HeroView);

    /// <summary>Centres the view on that height, within the bounds of the map.</summary>
    void LookAt(float y)
    {
        Mask_UIScrollView.Stop();
        var half = Mask_UIPanel.ClipArea.Height / 2;
        Mask_UIPanel.InstaCenterOnPanel(
            Mask_T.TransformPoint(new Vector3(0, float.Clamp(y, half, MapBounds().Height - half), 0)),
            CanMoveH: false,
            CanMoveV: true
        );
        UpdateNodeAndBGVisibility();
    }

    IEnumerator GlideToCR(float y) => Utils.TweenRoutines.FloatCounter(LookAt, Mask_UIPanel.ClipArea.Center.Y, y, GlideTime, UI.curves.fastToSlow);

    /// <summary>Seconds that the view takes from the first area to the last.</summary>
    public float scrollTime = 3;

    /// <summary>Null moves the view evenly.</summary>
    public Curve? scrollCurve;

    /// <summary>How far the view goes beyond the last area, in interface pixels.</summary>
    public Vector2 endOffset = new(0, 150);

    /// <summary>Shows the whole map, from the first area to the last.</summary>
    public void ScrollToTop() => Routines.Start(ScrollToTopCR(), Object);

    IEnumerator ScrollToTopCR() =>
        Utils.TweenRoutines.FloatCounter(
            LookAt,
            mapNodes[0].transform.LocalPosition.Y,
            mapNodes[^1].transform.LocalPosition.Y + endOffset.Y,
            scrollTime,
            scrollCurve
        );

    /// <summary>Activates only the nodes and background tiles that are in view.</summary>
    public void UpdateNodeAndBGVisibility()
    {
        var seen = Mask_UIPanel.ClipArea;
        foreach (var tile in mapBGs)
        {
            var (y, half) = (tile.transform.LocalPosition.Y + MapGrid_T.LocalPosition.Y, tile.Sprite_UISprite.Height / 2f);
            tile.gameObject.SetActive(y + half >= seen.Y && y - half <= seen.Top);
        }
        foreach (var node in mapNodes)
            node.gameObject.SetActive(node.transform.LocalPosition.Y is var y && y >= seen.Y - Margin && y <= seen.Top + Margin);
        var lost = selectedNode is { transform.LocalPosition.Y: var place } && (place < seen.Y || place > seen.Top);
        RecenterContainer_UIWidget.Alpha = lost ? 1 : 0;
    }
}
