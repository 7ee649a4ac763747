namespace Emberway;

/// <summary>Extensions for points and directions in the plane. Angles are in degrees, counter-clockwise from the right.</summary>
public static class OV_Vector2Extension
{
    const float Degrees = 180 / MathF.PI;

    public static float DirectionToAngle(this Vector2 dir) => (MathF.Atan2(dir.Y, dir.X) * Degrees).WrapAngle();

    public static Vector2 ToVector2(this Vec2 v) => new(v.x, v.y);

    public static Vector2 SetX(this Vector2 v, float newX) => new(newX, v.Y);

    public static Vector2 SetY(this Vector2 v, float newY) => new(v.X, newY);

    public static Vector2 AddX(this Vector2 v, float f) => new(v.X + f, v.Y);

    public static Vector2 AddY(this Vector2 v, float f) => new(v.X, v.Y + f);

    public static Vector2 AddXY(this Vector2 v, float x, float y) => new(v.X + x, v.Y + y);

    public static Vector2 AddOffset(this Vector2 v, Vector2 other) => v + other;

    public static Vector2 Add(this Vector2 v, float f) => new(v.X + f, v.Y + f);

    public static Vector2 Subtract(this Vector2 v, float f) => new(v.X - f, v.Y - f);

    public static Vector2 Mult(this Vector2 a, Vector2 b) => a * b;

    public static Vector2 Clamp(this Vector2 v, Vector2 min, Vector2 max) => Vector2.Clamp(v, min, max);

    public static Vector2 Flip(this Vector2 v) => -v;

    public static Vector2 FlipX(this Vector2 v) => new(-v.X, v.Y);

    public static Vector2 FlipY(this Vector2 v) => new(v.X, -v.Y);

    public static Vector2 FlipPointVertically(this Vector2 point, Vector2 pivot) => new(point.X, 2 * pivot.Y - point.Y);

    public static Vector2 FlipPointHorizontally(this Vector2 point, Vector2 pivot) => new(2 * pivot.X - point.X, point.Y);

    public static Vector2 Rotate(this Vector2 dir, float degrees) => Shapes.Rotate(dir, degrees);

    public static Vector2 RotatePointAroundPivot(this Vector2 point, Vector2 pivot, float angle) => pivot + (point - pivot).Rotate(angle);

    /// <summary>Always rotates counter-clockwise, by that part of the angle between the two.</summary>
    public static Vector2 RotateTowards(this Vector2 dir, Vector2 to, float dt) => dir.Rotate(AngleBetween(dir, to) * dt);

    /// <summary>Moves towards the target by the distance, but never past it.</summary>
    public static Vector2 MoveTowards(this Vector2 from, Vector2 to, float amount)
    {
        var distance = Vector2.Distance(from, to);
        return distance <= amount || distance == 0 ? to : from + (to - from) * (amount / distance);
    }

    /// <summary>The normalised direction; zero for equal points.</summary>
    public static Vector2 DirectionTo(this Vector2 from, Vector2 to) => from == to ? Vector2.Zero : Vector2.Normalize(to - from);

    public static Vector2 MidPoint(this Vector2 a, Vector2 b) => (a + b) * 0.5f;

    /// <summary>A point beside the middle of the line, moved away from it by a part of the line's length.</summary>
    public static Vector2 MidPointRandOffset(this Vector2 a, Vector2 b, float offsetAmount, float rotation) =>
        a.MidPoint(b) + (b - a).Rotate(rotation) * offsetAmount;

    public static Vector2 LerpUnClamped(Vector3 a, Vector3 b, float t) => a.Vec2() + (b.Vec2() - a.Vec2()) * t;

    public static float SqrDistanceToV2(this Vector2 v, Vector2 to) => Vector2.DistanceSquared(v, to);

    /// <summary>A point on the edge counts as outside.</summary>
    public static bool InRadius(this Vector2 point, Vector2 center, float radius) => Vector2.DistanceSquared(point, center) < radius * radius;

    public static bool ApproxEqual(this Vector2 a, Vector2 b) => new Vector3(a, 0).ApproxEqual(new Vector3(b, 0));

    public static bool IsInFieldOfViewVec2(this Vector2 start, Vector2 end, Vector2 lookDir, float fieldOfView) =>
        AngleBetween(end - start, lookDir) < fieldOfView * 0.5f;

    /// <summary>An angle from 0 to 180; a zero vector counts as parallel to every direction.</summary>
    static float AngleBetween(Vector2 a, Vector2 b)
    {
        var lengths = MathF.Sqrt(a.LengthSquared() * b.LengthSquared());
        return lengths < 1e-15f ? 0 : MathF.Acos(Math.Clamp(Vector2.Dot(a, b) / lengths, -1, 1)) * Degrees;
    }

    // Random offsets. X is drawn before y.

    public static Vector2 RandomFlipX(this Vector2 v) => new(v.X.RandFlip(), v.Y);

    public static Vector2 RandomFlipY(this Vector2 v) => new(v.X, v.Y.RandFlip());

    public static Vector2 RandomFlipXY(this Vector2 v) => new(v.X.RandFlip(), v.Y.RandFlip());

    public static float Random2(this Vector2 value) => Rng.Range(value.X, value.Y);

    public static Vector2 Randomize(this Vector2 v) => new(Spread(v.X), Spread(v.Y));

    public static Vector2 RandomizeX(this Vector2 v) => new(Spread(v.X), v.Y);

    public static Vector2 RandomizeY(this Vector2 v) => new(v.X, Spread(v.Y));

    public static Vector2 RandomXOffset(this Vector2 v, float xOffset) => v.AddX(Spread(xOffset));

    public static Vector2 RandomYOffset(this Vector2 v, float yOffset) => v.AddY(Spread(yOffset));

    public static Vector2 RandomXYOffset(this Vector2 v, float xOffset, float yOffset) => v.RandomXOffset(xOffset).RandomYOffset(yOffset);

    public static Vector2 RandomXYOffset(this Vector2 v, Vector2 offset) => v.RandomXYOffset(offset.X, offset.Y);

    public static Vector2 RandomCircleOffset(this Vector2 v, float radiusMin, float radiusMax)
    {
        var radius = Rng.Range(radiusMin, radiusMax);
        return v + new Vector2(radius, 0).Rotate(Rng.Range(0, 360));
    }

    static float Spread(float reach) => Rng.Range(-reach, reach);
}
