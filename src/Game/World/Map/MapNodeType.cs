namespace Emberway;

/// <summary>Where a node stands in its environment.</summary>
public enum MapNodeType
{
    START = 0,
    LOOP = 1,
    END = 2,
}
