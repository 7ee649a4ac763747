namespace Emberway;

/// <summary>The same for points in the world, whose z only controls the drawing order.</summary>
public static class OV_Vector3Extension
{
    public static Vector2 Vec2(this Vector3 a) => new(a.X, a.Y);

    public static Vector2 AddOffset(this Vector3 a, Vector2 offset) => a.Vec2() + offset;

    public static Vector3 SetX(this Vector3 a, float value) => a with { X = value };

    public static Vector3 SetY(this Vector3 a, float value) => a with { Y = value };

    public static Vector3 SetZ(this Vector3 a, float value) => a with { Z = value };

    public static Vector3 SetXY(this Vector3 a, float newX, float newY) => new(newX, newY, a.Z);

    public static Vector3 ModX(this Vector3 a, float amount) => a with { X = a.X + amount };

    public static Vector3 ModY(this Vector3 a, float amount) => a with { Y = a.Y + amount };

    public static Vector3 ModXY(this Vector3 a, float modX, float modY) => new(a.X + modX, a.Y + modY, a.Z);

    /// <summary>Leaves z unchanged, unlike <see cref="Subtract"/>.</summary>
    public static Vector3 Add(this Vector3 v, float f) => v.ModXY(f, f);

    public static Vector3 Subtract(this Vector3 v, float f) => v - new Vector3(f);

    public static Vector3 FlipX(this Vector3 point) => point with { X = -point.X };

    public static Vector3 FlipPointVertically(this Vector3 point, Vector3 pivot) => point with { Y = 2 * pivot.Y - point.Y };

    public static Vector3 FlipPointHorizontally(this Vector3 point, Vector3 pivot) => point with { X = 2 * pivot.X - point.X };

    public static Vector3 MidPoint(this Vector3 a, Vector3 b) => (a + b) * 0.5f;

    public static float SqrDistanceToV3(this Vector3 v, Vector3 to) => Vector3.DistanceSquared(v, to);

    public static bool InRadius(this Vector3 point, Vector3 center, float radius) => Vector3.DistanceSquared(point, center) < radius * radius;

    /// <summary>True for equal lengths and an angle of at most that many degrees. A zero vector equals nothing.</summary>
    public static bool ApproxEqual(this Vector3 a, Vector3 b, float angleError = 0.001f)
    {
        var (lengthA, lengthB) = (a.Length(), b.Length());
        var tolerance = MathF.Max(1e-6f * MathF.Max(lengthA, lengthB), 8 * float.Epsilon);
        return MathF.Abs(lengthA - lengthB) < tolerance && Dot(a, b) / Math.Sqrt(Dot(a, a) * Dot(b, b)) >= Math.Cos(angleError * (Math.PI / 180));
    }

    /// <summary>Single precision can't represent a thousandth of a degree.</summary>
    static double Dot(Vector3 a, Vector3 b) => (double)a.X * b.X + (double)a.Y * b.Y + (double)a.Z * b.Z;

    public static Vector3 Round(this Vector3 v) => new(MathF.Round(v.X), MathF.Round(v.Y), MathF.Round(v.Z));

    public static float DegreesToVec3(this Vector3 start, Vector3 end) => MathF.Atan2(end.Y - start.Y, end.X - start.X) * (180 / MathF.PI);

    public static bool IsInFieldOfViewVec3(this Vector3 start, Vector3 end, Vector2 lookDir, float fieldOfView) =>
        start.Vec2().IsInFieldOfViewVec2(end.Vec2(), lookDir, fieldOfView);

    /// <summary>Converts a point from one camera's world to the place where the other camera shows it.</summary>
    public static Vector3 WorldToCamWorld(Camera fromCam, Camera toCam, Vector3 pos) => toCam.ViewportToWorld(fromCam.WorldToViewport(pos));

    public static Vector3 RandomXYOffset(this Vector3 v, float x, float y) => v.RandXY(x, x, y, y);

    public static Vector3 RandomXYOffset(this Vector3 v, Vector2 amount) => v.RandomXYOffset(amount.X, amount.Y);

    /// <summary>A random offset with a maximum for each direction.</summary>
    public static Vector3 RandXY(this Vector3 v, float minX, float maxX, float minY, float maxY) => v.RandX(minX, maxX).RandY(minY, maxY);

    public static Vector3 RandXY(this Vector3 v, float amount) => v.RandXY(amount, amount, amount, amount);

    public static Vector3 RandX(this Vector3 v, float minX, float maxX) => v with { X = Rng.Range(v.X - minX, v.X + maxX) };

    public static Vector3 RandX(this Vector3 v, float amount) => v.RandX(amount, amount);

    public static Vector3 RandY(this Vector3 v, float minY, float maxY) => v with { Y = Rng.Range(v.Y - minY, v.Y + maxY) };

    public static Vector3 RandY(this Vector3 v, float amount) => v.RandY(amount, amount);
}
