/*
 * Lets physics queries hit a line by testing its segments one by one until the first hit. Points
 * are transformed anew for each test, so a moved object needs no update. With fewer than two
 * points there is no segment, and no query finds the collider.
 */
using System.Numerics;

namespace Emberway.Engine;

/// <summary>An open line through local points: the walls of a level.</summary>
public sealed class EdgeCollider2D : Collider2D
{
    public Vector2[] Points { get; set; } = [];

    public override Bounds Bounds
    {
        get
        {
            if (Points.Length == 0)
                return new Bounds(new Vector3(Center, 0), Vector3.Zero);
            var first = new Vector3(World(0), 0);
            // Growing from the first point, not from a default box, keeps the world's origin out
            // of the result.
            var bounds = new Bounds(first, Vector3.Zero);
            for (var i = 1; i < Points.Length; i++)
                bounds = bounds.Encapsulate(new Vector3(World(i), 0));
            return bounds;
        }
    }

    Vector2 World(int index)
    {
        var point = Transform.TransformPoint(new Vector3(Points[index] + Offset, 0));
        return new Vector2(point.X, point.Y);
    }

    public override bool OverlapsCircle(Vector2 center, float radius)
    {
        for (var i = 1; i < Points.Length; i++)
        {
            // The comparison is strict: a circle of radius 1 whose centre is exactly 1 away
            // doesn't overlap.
            if (Shapes.SegmentDistance(World(i - 1), World(i), center) < radius)
                return true;
        }
        return false;
    }

    public override bool OverlapsBox(Vector2 center, Vector2 size, float degrees)
    {
        for (var i = 1; i < Points.Length; i++)
        {
            if (Shapes.BoxSegment(center, size, degrees, World(i - 1), World(i)))
                return true;
        }
        return false;
    }
}
