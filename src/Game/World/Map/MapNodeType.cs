namespace Emberway;

/// <summary>A node's position in its environment.</summary>
public enum MapNodeType
{
    START = 0,
    LOOP = 1,
    END = 2,
}
