namespace Emberway;

/// <summary>An object's path along an arc, and its speed.</summary>
public struct BezierPathData
{
    public Transform transform;

    /// <summary>A factor for the speed along the path; without a curve the speed changes evenly to <see cref="apexSpeedMod"/>.</summary>
    public Curve? curve;

    /// <summary>Units per second.</summary>
    public float speed;
    public Vector2 startPosition;
    public Vector2 controlPoint;
    public Vector2 endPosition;
    public float apexSpeedMod;
}
