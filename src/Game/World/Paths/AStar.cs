namespace Emberway;

/// <summary>Finds ways across the grid of the road.</summary>
public static partial class AStar
{
    public static void Tick() { }
}
