namespace Emberway;

/// <summary>What moves along which arc, and how fast.</summary>
public struct BezierPathData
{
    public Transform transform;

    /// <summary>A factor on the speed along the way; without it the speed changes evenly to <see cref="apexSpeedMod"/>.</summary>
    public Curve? curve;

    /// <summary>Units a second.</summary>
    public float speed;
    public Vector2 startPosition;
    public Vector2 controlPoint;
    public Vector2 endPosition;
    public float apexSpeedMod;
}
