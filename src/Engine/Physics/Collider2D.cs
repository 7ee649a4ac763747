using System.Numerics;

namespace Emberway.Engine;

/// <summary>A shape that queries find while it is active. It doesn't move or stop anything.</summary>
public abstract class Collider2D : Component
{
    public Vector2 Offset { get; set; }

    public Vector2 Center => new(Transform.TransformPoint(new Vector3(Offset, 0)).X, Transform.TransformPoint(new Vector3(Offset, 0)).Y);

    /// <summary>The collider's bounding box in the world, at z 0.</summary>
    public abstract Bounds Bounds { get; }

    public abstract bool OverlapsCircle(Vector2 center, float radius);

    public abstract bool OverlapsBox(Vector2 center, Vector2 size, float degrees);

    protected override void OnEnable() => Physics.Add(this);

    protected override void OnDisable() => Physics.Remove(this);
}
