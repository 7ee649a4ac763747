using System.Numerics;

namespace Emberway.Engine;

/// <summary>A circle whose radius is in world units, whatever the object's scale.</summary>
public sealed class CircleCollider2D : Collider2D
{
    public float Radius { get; set; } = 0.5f;

    public override Bounds Bounds => new(new Vector3(Center, 0), new Vector3(Radius, Radius, 0));

    public override bool OverlapsCircle(Vector2 center, float radius) => Shapes.CircleCircle(Center, Radius, center, radius);

    public override bool OverlapsBox(Vector2 center, Vector2 size, float degrees) => Shapes.BoxCircle(center, size, degrees, Center, Radius);
}
