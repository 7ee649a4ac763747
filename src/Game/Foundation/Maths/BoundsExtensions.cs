namespace Emberway;

/// <summary>Extensions for boxes in the plane; methods that use z say so.</summary>
public static class BoundsExtensions
{
    /// <summary>The lower and left edges belong to the box, the upper and right ones don't.</summary>
    public static bool Contains2D(this Bounds b, Vector3 point) => point.X >= b.Min.X && point.X < b.Max.X && point.Y >= b.Min.Y && point.Y < b.Max.Y;

    public static Vector2 ClampedPositionInBounds(this Bounds b, Vector2 v) => v.Clamp(b.Min.Vec2(), b.Max.Vec2());

    /// <summary>Moves a point that is outside into the box, by the margin further in.</summary>
    public static Vector2 ClampedPositionInBounds(this Bounds b, Vector2 v, float padding) =>
        new(PullIn(v.X, b.Min.X, b.Max.X, padding), PullIn(v.Y, b.Min.Y, b.Max.Y, padding));

    static float PullIn(float value, float min, float max, float padding) =>
        value > max ? max - padding
        : value < min ? min + padding
        : value;

    public static Bounds SetCenter(this Bounds b, Vector3 newCenter) => b with { Center = newCenter };

    public static Vector2 RandomPointWithinBounds(this Bounds b) => b.Center.Vec2().RandomXYOffset(b.Extents.Vec2());

    public static Vector2 RandomPointWithinUpperBounds(this Bounds b) => b.Center.Vec2().RandomXOffset(b.Extents.X).AddY(Rng.Range(0, b.Extents.Y));

    public static Vector2 RandomPointWithinLowerBounds(this Bounds b) => b.Center.Vec2().RandomXOffset(b.Extents.X).AddY(-Rng.Range(0, b.Extents.Y));

    public static Vector3 TopLeft(this Bounds b) => b.Center.ModXY(-b.Extents.X, b.Extents.Y);

    public static Vector3 TopRight(this Bounds b) => b.Center.ModXY(b.Extents.X, b.Extents.Y);

    public static Vector3 TopCenter(this Bounds b) => b.Center.ModY(b.Extents.Y);

    public static Vector3 BottomCenter(this Bounds b) => b.Center.ModY(-b.Extents.Y);

    /// <summary>All eight corners, with z changing fastest; relative to the origin or including the centre.</summary>
    public static List<Vector3> GetCorners(this Bounds b, bool includePosition)
    {
        var corners = new List<Vector3>(8);
        var middle = includePosition ? b.Center : Vector3.Zero;
        for (var i = 0; i < 8; i++)
            corners.Add(middle + b.Extents * new Vector3((i & 4) == 0 ? -1 : 1, (i & 2) == 0 ? -1 : 1, (i & 1) == 0 ? -1 : 1));
        return corners;
    }

    /// <summary>The box around the corners after they were transformed into the world.</summary>
    public static Bounds TransformBounds(this Bounds b, Transform transform) => Around(b, transform.TransformPoint);

    public static Bounds InverseTransformBounds(this Bounds b, Transform transform) => Around(b, transform.InverseTransformPoint);

    static Bounds Around(Bounds b, Func<Vector3, Vector3> map)
    {
        var around = new Bounds(map(b.Center), Vector3.Zero);
        foreach (var corner in b.GetCorners(true))
            around = around.Encapsulate(map(corner));
        return around;
    }

    public static Bounds TransformBoundsToWorld(this Bounds b, Transform transform) => b.TransformBounds(transform);

    public static Bounds InverseTransformBoundsToLocal(this Bounds b, Transform transform) => b.InverseTransformBounds(transform);
}
