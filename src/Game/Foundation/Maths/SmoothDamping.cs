namespace Emberway;

public static class SmoothDamping
{
    /// <summary>Moves like a critically damped spring: quick at first, and without overshooting the target.</summary>
    /// <param name="smoothTime">The approximate duration in seconds.</param>
    public static Vector2 SmoothDamp(this Vector2 from, Vector2 to, ref Vector2 velocity, float smoothTime, float maxSpeed, float dt)
    {
        if (dt <= 0)
            return from;
        var omega = 2 / MathF.Max(smoothTime, 0.0001f);
        var step = omega * dt;
        var left = 1 / (1 + step + 0.48f * step * step + 0.235f * step * step * step);
        var change = from - to;
        var farthest = maxSpeed * smoothTime;
        if (change.LengthSquared() > farthest * farthest)
            change = Vector2.Normalize(change) * farthest;
        var drive = (velocity + omega * change) * dt;
        velocity = (velocity - omega * drive) * left;
        var next = from - change + (change + drive) * left;
        if (Vector2.Dot(to - from, next - to) <= 0)
            return next;
        velocity = Vector2.Zero;
        return to;
    }
}
