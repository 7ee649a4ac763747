using System.Numerics;

namespace Emberway.Engine;

/// <summary>A box that rotates and scales with its object.</summary>
public sealed class BoxCollider2D : Collider2D
{
    public Vector2 Size { get; set; } = Vector2.One;

    /// <summary>Enlarges the box, so that an object that shrinks for a moment can keep its area.</summary>
    public float Stretch { get; set; } = 1;

    public Vector2 WorldSize
    {
        get
        {
            var scale = Transform.LossyScale;
            return Size * Stretch * new Vector2(MathF.Abs(scale.X), MathF.Abs(scale.Y));
        }
    }

    public override Bounds Bounds
    {
        get
        {
            var (sin, cos) = MathF.SinCos(Transform.Rotation * (MathF.PI / 180));
            var half = WorldSize / 2;
            var extents = new Vector3(MathF.Abs(cos) * half.X + MathF.Abs(sin) * half.Y, MathF.Abs(sin) * half.X + MathF.Abs(cos) * half.Y, 0);
            return new Bounds(new Vector3(Center, 0), extents);
        }
    }

    public override bool OverlapsCircle(Vector2 center, float radius) => Shapes.BoxCircle(Center, WorldSize, Transform.Rotation, center, radius);

    public override bool OverlapsBox(Vector2 center, Vector2 size, float degrees) =>
        Shapes.BoxBox(Center, WorldSize, Transform.Rotation, center, size, degrees);
}
