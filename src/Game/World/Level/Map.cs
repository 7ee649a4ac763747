namespace Emberway;

/// <summary>The road that the hero runs up.</summary>
public static partial class Map
{
    public static void Tick(float dt) { }
}
