/*
 * Describes the space a collider covers, and tests or grows such boxes. Only the centre and half
 * size are stored; corners and full size are worked out on each call. The growing methods leave
 * the box as it is and return a new one.
 */
using System.Numerics;

namespace Emberway.Engine;

/// <summary>An axis-aligned box by centre and half size. Tests include the edges, on all three axes.</summary>
public record struct Bounds(Vector3 Center, Vector3 Extents)
{
    public static Bounds FromSize(Vector3 center, Vector3 size) => new(center, size / 2);

    public static Bounds FromMinMax(Vector3 min, Vector3 max) => new((min + max) / 2, (max - min) / 2);

    public readonly Vector3 Min => Center - Extents;
    public readonly Vector3 Max => Center + Extents;
    public readonly Vector3 Size => Extents * 2;

    public readonly bool Contains(Vector3 point) =>
        MathF.Abs(point.X - Center.X) <= Extents.X && MathF.Abs(point.Y - Center.Y) <= Extents.Y && MathF.Abs(point.Z - Center.Z) <= Extents.Z;

    public readonly bool Intersects(Bounds other)
    {
        // Centre distance less both half sizes: centres 3 apart with half sizes 1 and 2 leave a
        // gap of 0, which still intersects.
        var gap = Vector3.Abs(Center - other.Center) - Extents - other.Extents;
        return gap.X <= 0 && gap.Y <= 0 && gap.Z <= 0;
    }

    public readonly Bounds Encapsulate(Vector3 point) => FromMinMax(Vector3.Min(Min, point), Vector3.Max(Max, point));

    public readonly Bounds Encapsulate(Bounds other) => FromMinMax(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));

    /// <summary>
    /// The amount is added to the full size, half on each side: 2 turns a width of 4 into 6.
    /// </summary>
    public readonly Bounds Expand(float amount) => this with { Extents = Extents + new Vector3(amount / 2) };
}
