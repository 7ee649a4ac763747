/*
 * Does the geometry behind the colliders' overlap tests, from centres, full sizes and angles in
 * degrees. Box tests use Rotate to turn the other shape into the box's own axes, where the box is
 * upright around the origin. BoxBox then looks for a separating axis from both sides, and
 * BoxSegment narrows one stretch of the segment through two Slab calls.
 */
using System.Numerics;

namespace Emberway.Engine;

/// <summary>Intersection tests between shapes. Circles that only touch don't overlap; boxes do.</summary>
public static class Shapes
{
    public static bool CircleCircle(Vector2 a, float radiusA, Vector2 b, float radiusB)
    {
        var reach = radiusA + radiusB;
        return Vector2.DistanceSquared(a, b) < reach * reach;
    }

    public static bool BoxCircle(Vector2 box, Vector2 size, float degrees, Vector2 circle, float radius)
    {
        var local = Rotate(circle - box, -degrees);
        // Clamping finds the box's point nearest to the circle. A centre inside the box is its own
        // nearest point, so the distance is 0.
        var nearest = Vector2.Clamp(local, -size / 2, size / 2);
        return Vector2.DistanceSquared(local, nearest) < radius * radius;
    }

    public static bool BoxBox(Vector2 a, Vector2 sizeA, float degreesA, Vector2 b, Vector2 sizeB, float degreesB) =>
        !Apart(a, sizeA, degreesA, b, sizeB, degreesB) && !Apart(b, sizeB, degreesB, a, sizeA, degreesA);

    /// <summary>Returns true when one of the first box's own axes separates the two boxes.</summary>
    static bool Apart(Vector2 a, Vector2 sizeA, float degreesA, Vector2 b, Vector2 sizeB, float degreesB)
    {
        var offset = Rotate(b - a, -degreesA);
        var (sin, cos) = MathF.SinCos((degreesB - degreesA) * (MathF.PI / 180));
        // Half the first box plus the second's half extent along this axis: two 2 by 2 boxes at 45
        // degrees to each other reach 1 + 1.41 = 2.41.
        var reachX = (sizeA.X + MathF.Abs(cos) * sizeB.X + MathF.Abs(sin) * sizeB.Y) / 2;
        var reachY = (sizeA.Y + MathF.Abs(sin) * sizeB.X + MathF.Abs(cos) * sizeB.Y) / 2;
        return MathF.Abs(offset.X) > reachX || MathF.Abs(offset.Y) > reachY;
    }

    public static bool BoxSegment(Vector2 box, Vector2 size, float degrees, Vector2 from, Vector2 to)
    {
        var a = Rotate(from - box, -degrees);
        var step = Rotate(to - box, -degrees) - a;
        // The part of the segment still inside, as fractions from its start (0) to its end (1).
        float enter = 0,
            leave = 1;
        return Slab(a.X, step.X, size.X / 2, ref enter, ref leave) && Slab(a.Y, step.Y, size.Y / 2, ref enter, ref leave);
    }

    static bool Slab(float from, float step, float half, ref float enter, ref float leave)
    {
        // A segment parallel to the slab never crosses its edges, so it lies wholly inside or
        // outside, and dividing by the step is avoided.
        if (step == 0)
            return MathF.Abs(from) <= half;
        var first = (-half - from) / step;
        var second = (half - from) / step;
        // A negative step swaps the two crossings, hence the min and max. From -3 with step 4 and
        // half 1, they are 0.5 and 1.
        enter = MathF.Max(enter, MathF.Min(first, second));
        leave = MathF.Min(leave, MathF.Max(first, second));
        return enter <= leave;
    }

    public static float SegmentDistance(Vector2 from, Vector2 to, Vector2 point)
    {
        var line = to - from;
        var length = line.LengthSquared();
        // The clamp keeps the nearest point between the ends; a segment without length counts as
        // its start point.
        var t = length == 0 ? 0 : Math.Clamp(Vector2.Dot(point - from, line) / length, 0, 1);
        return Vector2.Distance(from + line * t, point);
    }

    public static Vector2 Rotate(Vector2 vector, float degrees)
    {
        if (degrees == 0)
            return vector;
        var (sin, cos) = MathF.SinCos(degrees * (MathF.PI / 180));
        return new Vector2(cos * vector.X - sin * vector.Y, sin * vector.X + cos * vector.Y);
    }
}
