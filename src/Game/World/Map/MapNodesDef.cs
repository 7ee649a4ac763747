/*
 * Keeps the map's zones, areas and nodes as arrays and answers queries by id from dictionaries
 * built over them. BuildLookups has to run first; until then the lookups are null and so are the
 * answers. RegisterPlaced later replaces component entries only, so GetMapNode still gives the
 * map's own node while GetNodeComponent can give a component of a placed copy. GetNextNode follows
 * a node's link by id, whereas an area's first and last nodes come from its environment.
 */
namespace Emberway;

/// <summary>The whole adventure map with its lookups. Unknown ids return null; of two equal ids the first one counts.</summary>
public sealed class MapNodesDef : OrvData
{
    public int startingAreaId;
    public MapZoneDef[] mapZoneDefs = [];
    public MapAreaDef?[] mapAreaDefs = [];
    public MapEnvironmentDef[] mapEnvironmentDefs = [];
    public MapNodeDef?[]? mapNodeDefs = [];

    public Dictionary<int, MapZoneDef>? mapZoneIdLookup;
    public Dictionary<int, MapNodeDef>? nodeIdLookup;
    public Dictionary<int, MapAreaDef>? areaIdLookup;
    public Dictionary<long, NodeComponent>? compIdLookup;
    public Dictionary<int, List<MapNodeDef>>? areaNodesLookup;

    /// <summary>Called when the asset has been loaded.</summary>
    public void BuildLookups()
    {
        // Without nodes no lookup is built, not even those for zones and areas.
        if (mapNodeDefs is null)
            return;
        mapZoneIdLookup = [];
        nodeIdLookup = [];
        compIdLookup = [];
        areaNodesLookup = [];
        foreach (var zone in mapZoneDefs)
            mapZoneIdLookup.TryAdd(zone.id, zone);
        foreach (var node in mapNodeDefs)
        {
            if (node is not null)
                Register(node);
        }
        areaIdLookup = [];
        foreach (var area in mapAreaDefs)
        {
            if (area is not null)
                areaIdLookup.TryAdd(area.id, area);
        }
    }

    void Register(MapNodeDef node)
    {
        if (!areaNodesLookup!.TryGetValue(node.areaId, out var nodes))
            areaNodesLookup[node.areaId] = nodes = [];
        if (!nodes.Contains(node))
            nodes.Add(node);
        node.allComponents = [];
        // A second node with a taken id stays in its area's list, but with an empty allComponents,
        // and its components don't get into compIdLookup. Collecting must wait until the id is
        // accepted.
        if (!nodeIdLookup!.TryAdd(node.id, node))
            return;
        node.CollectComponents();
        foreach (var component in node.allComponents)
            compIdLookup!.TryAdd(component.globalId, component);
    }

    /// <summary>From now on the ids of components refer to the most recently placed copy.</summary>
    public void RegisterPlaced(MapNodeDef copy)
    {
        if (compIdLookup is null)
            return;
        foreach (var component in copy.allComponents)
            compIdLookup[component.globalId] = component;
    }

    public MapZoneDef? GetMapZone(int id) => mapZoneIdLookup?.GetValueOrDefault(id);

    public MapAreaDef? GetMapArea(int id) => areaIdLookup?.GetValueOrDefault(id);

    public MapNodeDef? GetMapNode(int id) => nodeIdLookup?.GetValueOrDefault(id);

    public NodeComponent? GetNodeComponent(long id) => compIdLookup?.GetValueOrDefault(id);

    public List<MapNodeDef>? GetAreaNodes(int areaId) => areaNodesLookup?.GetValueOrDefault(areaId);

    public MapNodeDef? GetNextNode(MapNodeDef fromNode, MapPathType fromPath, out NodeLink? link)
    {
        link = fromNode.GetLinkFromPath(fromPath);
        // The link is handed out even when its target id is unknown, so a null node doesn't mean a
        // null link.
        return link is null ? null : GetMapNode(link.toNodeId);
    }

    public MapNodeDef? GetFirstNodeOfArea(MapAreaDef area) => area.environmentDef?.start;

    public MapNodeDef? GetLastNodeOfArea(MapAreaDef area) => area.environmentDef?.end;
}
