namespace Emberway;

/// <summary>The object layers of the level, for queries.</summary>
public static class WorldLayers
{
    public const int Walls = 8;
}
