using System.Numerics;

namespace Emberway.Engine;

/// <summary>Shows one sprite at its object's place.</summary>
public sealed class SpriteRenderer : Renderer
{
    public SpriteLook Look;

    /// <summary>None shows nothing, and keeps the last bounds.</summary>
    public Sprite? Sprite
    {
        get => sprite;
        set
        {
            sprite = value;
            frame = value ?? frame;
        }
    }

    Sprite? sprite;
    Sprite? frame;

    public Color Color { get; set; } = Color.White;

    public bool FlipX { get; set; }

    public bool FlipY { get; set; }

    /// <summary>Stretches the sprite over this size in units, repeating its middle; none draws it as it is.</summary>
    public Vector2? TiledSize { get; set; }

    public override Bounds Bounds
    {
        get
        {
            if (frame is null)
                return new Bounds(Transform.Position, Vector3.Zero);
            var rect = frame.LocalRect;
            if (FlipX)
                rect.X = -rect.Right;
            if (FlipY)
                rect.Y = -rect.Top;
            var bounds = new Bounds(Transform.TransformPoint(new Vector3(rect.X, rect.Y, 0)), Vector3.Zero);
            return bounds.Encapsulate(Transform.TransformPoint(new Vector3(rect.Right, rect.Y, 0)))
                .Encapsulate(Transform.TransformPoint(new Vector3(rect.X, rect.Top, 0)))
                .Encapsulate(Transform.TransformPoint(new Vector3(rect.Right, rect.Top, 0)));
        }
    }

    public override void Draw(DrawList list)
    {
        if (sprite is not null && Color.A > 0)
            list.Sprite(sprite, Transform.WorldMatrix, Color, Look, FlipX, FlipY);
    }
}
