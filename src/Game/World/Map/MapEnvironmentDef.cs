namespace Emberway;

/// <summary>The chain of nodes that an area streams: one start, any number of alternating nodes, and one end.</summary>
public sealed class MapEnvironmentDef : OrvData
{
    public int id;
    public MapNodeDef? start;
    public List<MapNodeLoopSection> loop = [];
    public MapNodeDef? end;
    public int[] weights = [];

    public string Name => LocalizationManager.GetText($"environment_name_{id}");

    public string Desc => LocalizationManager.GetText($"environment_desc_{id}");

    public string AssetName => $"Environment_{id}";

    public void Init()
    {
        weights = [.. loop.Select(entry => entry.weight)];
        foreach (var entry in loop)
        {
            if (entry.def is not null)
                entry.def.type = MapNodeType.LOOP;
        }
        if (start is not null)
            start.type = MapNodeType.START;
        if (end is not null)
            end.type = MapNodeType.END;
    }

    public IEnumerable<MapNodeDef> Nodes => new[] { start }.Concat(loop.Select(entry => entry.def)).Append(end).OfType<MapNodeDef>();

    /// <summary>Picks another node at random by weight; a single node follows itself. An id of -1 excludes none.</summary>
    public MapNodeDef? GetLoopingSection(int currentId)
    {
        var others = loop.Where(entry => entry.def is not null && entry.def.id != currentId).ToList();
        if (others.Count > 0)
            return others[Utils.Array.Weights([.. others.Select(entry => entry.weight)])].def;
        return loop.Where(entry => entry.def is not null).ToList().RandElement()?.def;
    }
}
