namespace Emberway;

/// <summary>Which node follows when the hero leaves by a path, and on which of its paths the hero goes on.</summary>
public sealed class NodeLink(MapPathType pathType, int toNodeId, MapPathType toNodePathType)
{
    public MapPathType pathType = pathType;
    public int toNodeId = toNodeId;
    public MapPathType toNodePathType = toNodePathType;

    public NodeLink CloneLink() => (NodeLink)MemberwiseClone();

    public object Clone() => MemberwiseClone();
}
