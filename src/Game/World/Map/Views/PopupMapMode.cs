namespace Emberway;

/// <summary>The whole adventure map in a window. A tap on an area shows its details and a button to start a run there.</summary>
public sealed class PopupMapMode : UIWindow
{
    const string AtlasPath = "Atlases/MapAtlas";

    readonly List<CmpMapModeNode> cmps = [];
    readonly List<CmpMapBackground> tiles = [];
    CmpMapNodeInfo? cmpInfo;
    int lastEnergy;

    OrvButton Close_OrvButton = null!;
    UILabel EnergyVal_UILabel = null!;
    Transform MapBG_T = null!;
    Transform MapGrid_T = null!;
    UIGrid MapGrid_UIGrid = null!;
    UIPanel Mask_UIPanel = null!;
    UIScrollView Mask_UIScrollView = null!;

    /// <summary>Added to the position of every node.</summary>
    public Vector2 nodesOffset;

    protected override void OnMade()
    {
        (transInPos, transOutPos) = (UIPosition.TopCenter, UIPosition.BottomCenter);
        Close_OrvButton.Subscribe(Close);
        Mask_UIScrollView.ContentSource = () => new(-MapGrid_UIGrid.CellWidth / 2f, 0, MapGrid_UIGrid.CellWidth, MapGrid_UIGrid.CellHeight * tiles.Count);
    }

    public override void SetContent(UIRequest request)
    {
        SpawnMap();
        UIComponents.CleanupOrvCmpList(cmps);
        var next = PlatformManager.saveData!.playerData.mapCompletion.GetCurrentAreaId(MapModeDifficulty.Normal);
        foreach (var zone in Game.Def.AdventureMap.mapZoneDefs)
        {
            foreach (var area in zone.areas)
                AddNode(zone, area, area.id == next);
        }
        ShowEnergy();
    }

    void SpawnMap()
    {
        UIComponents.CleanupOrvCmpList(tiles);
        var atlas = Game.LoadRes<SpriteSet>(AtlasPath);
        for (var i = 1; i <= DefManager.mapModeFile.numBackgrounds; i++)
        {
            tiles.Add(CmpMapBackground.Spawn(MapGrid_T));
            tiles[^1].SetContent(atlas, $"map{i}");
        }
        MapGrid_UIGrid.Reposition();
    }

    void AddNode(MapZoneDef zone, MapZoneArea area, bool isNext)
    {
        var node = CmpMapModeNode.Spawn(MapBG_T);
        node.transform.LocalPosition = new Vector3(zone.localPos + area.localPos + nodesOffset, 0);
        node.SetContent(zone, area, ClickedNode);
        cmps.Add(node);
        if (!isNext)
            return;
        Mask_UIPanel.InstaCenterOnPanel(node.transform.Position, CanMoveH: false, CanMoveV: true);
        Mask_UIScrollView.Restrict();
    }

    void ClickedNode(CmpMapModeNode node)
    {
        if (!CanClick() || cmpInfo is null)
            return;
        cmpInfo.SetContent(node.zone, node.area);
        Game.StartCR(cmpInfo.ShowCR(node.transform.Position));
    }

    public override void Init()
    {
        base.Init();
        cmpInfo ??= CmpMapNodeInfo.Spawn(Transform);
        cmpInfo.gameObject.SetActive(false);
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (PlayerManager.Energy == lastEnergy)
            return;
        ShowEnergy();
        CmpUIAnim.ShowStarBurst(EnergyVal_UILabel.Transform.Position.Vec2(), EnergyVal_UILabel.Transform);
        UI.ShowFireworks(EnergyVal_UILabel, 1);
    }

    void ShowEnergy() => EnergyVal_UILabel.Text = $"{lastEnergy = PlayerManager.Energy}";

    /// <summary>Closes the details of an area first, then the map.</summary>
    protected override void Back()
    {
        if (cmpInfo is { gameObject.ActiveSelf: true })
            cmpInfo.Hide();
        else
            Close();
    }

    public override void Cleanup()
    {
        base.Cleanup();
        UIComponents.CleanupOrvCmpList(cmps);
        UIComponents.CleanupOrvCmpList(tiles);
    }
}
