namespace Emberway;

/// <summary>A node that replaces the usual successor when all its conditions hold.</summary>
public sealed class ConditionalMapNode
{
    public NodeLink nodeLink = new(MapPathType.Straight, 0, MapPathType.Straight);
    public List<Condition> conditions = [];

    public ConditionalMapNode Clone() => (ConditionalMapNode)MemberwiseClone();

    public ConditionalMapNode DeepClone()
    {
        var copy = Clone();
        copy.nodeLink = nodeLink.CloneLink();
        return copy;
    }
}
