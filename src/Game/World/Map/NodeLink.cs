namespace Emberway;

/// <summary>The node that follows when the hero leaves by a path, and the path on which the hero continues there.</summary>
public sealed class NodeLink(MapPathType pathType, int toNodeId, MapPathType toNodePathType)
{
    public MapPathType pathType = pathType;
    public int toNodeId = toNodeId;
    public MapPathType toNodePathType = toNodePathType;

    public NodeLink CloneLink() => (NodeLink)MemberwiseClone();

    public object Clone() => MemberwiseClone();
}
