namespace Emberway;

/// <summary>The object layers of the level, for physics queries.</summary>
public static class WorldLayers
{
    public const int Walls = 8;
}
