namespace Emberway;

/// <summary>The town: its houses and their residents.</summary>
public class VellTownDef : OrvData
{
    public List<VellTownNodeDef> nodes = [];
    public int maxResidents = 10;

    Dictionary<int, VellTownNodeDef> nodesById = [];

    protected override void OnEnable() => nodesById = nodes.FirstBy(node => node.id);

    public VellTownNodeDef? GetVellTownNode(int id) => nodesById.GetValueOrDefault(id);
}
