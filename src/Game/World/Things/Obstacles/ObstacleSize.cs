namespace Emberway;

/// <summary>How much a cart notices of it.</summary>
public enum ObstacleSize
{
    Small = 0,
    Medium = 1,
    Large = 2,
}
