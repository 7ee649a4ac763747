namespace Emberway;

/// <summary>How strongly the obstacle affects a minecart.</summary>
public enum ObstacleSize
{
    Small = 0,
    Medium = 1,
    Large = 2,
}
