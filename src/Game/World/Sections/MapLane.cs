namespace Emberway;

/// <summary>One of the three lanes of a path, from the bottom of its section to the top.</summary>
public sealed class MapLane(Vector2 entryPoint, Vector2 exitPoint, Bezier2DSpline spline)
{
    public Vector2 entryPoint = entryPoint;
    public Vector2 exitPoint = exitPoint;
    public Bezier2DSpline spline = spline;
}
