namespace Emberway;

/// <summary>
/// One node of the map: a section's template, what stands on it and what may follow it. Nodes of the map are only read; a
/// placed section works on a copy of its own, so that a node can stand above itself.
/// </summary>
public sealed partial class MapNodeDef : OrvData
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
}
