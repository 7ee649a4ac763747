/*
 * Draws one sprite, or an area filled by repeating it, and reports where it lies in the world.
 * Picture compares Bounds with a camera's view before it calls Draw, so both have to describe the
 * same shape; Fill supplies the tiled rectangle to both. DrawTiled walks over that rectangle in
 * sprite pixels from the lower left and asks Part, once for each axis, which strip of the sprite
 * comes next.
 */
using System.Numerics;

namespace Emberway.Engine;

/// <summary>Shows one sprite at its object's position.</summary>
public sealed class SpriteRenderer : Renderer
{
    public SpriteLook Look;

    /// <summary>The sprite; null shows nothing and keeps the last bounds.</summary>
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
    /// <summary>
    /// The last sprite that wasn't null. Only the bounds read it; Draw goes by the other field.
    /// </summary>
    Sprite? frame;

    public Color Color { get; set; } = Color.White;

    public bool FlipX { get; set; }

    public bool FlipY { get; set; }

    /// <summary>
    /// The size in units that is filled around the pivot, by repeating the part between the sprite's borders; null draws the sprite in its own size.
    /// </summary>
    public Vector2? TiledSize { get; set; }

    public override Bounds Bounds =>
        frame is null ? new Bounds(Transform.Position, Vector3.Zero)
        : TiledSize is { } size ? BoundsOf(Fill(frame, size))
        : BoundsOf(frame.LocalRect);

    /// <summary>The bounds without the empty part of the frame around the sprite.</summary>
    public Bounds PaintedBounds => frame is null || TiledSize is not null ? Bounds : BoundsOf(frame.PaintedRect);

    Bounds BoundsOf(Rect rect)
    {
        // Mirrors around the pivot, which lies at 0: a span from -0.5 to 1.5 becomes -1.5 to 0.5.
        if (FlipX)
            rect.X = -rect.Right;
        if (FlipY)
            rect.Y = -rect.Top;
        // Under rotation any corner can be the outermost, so all four are transformed.
        var bounds = new Bounds(Transform.TransformPoint(new Vector3(rect.X, rect.Y, 0)), Vector3.Zero);
        return bounds
            .Encapsulate(Transform.TransformPoint(new Vector3(rect.Right, rect.Y, 0)))
            .Encapsulate(Transform.TransformPoint(new Vector3(rect.X, rect.Top, 0)))
            .Encapsulate(Transform.TransformPoint(new Vector3(rect.Right, rect.Top, 0)));
    }

    public override void Draw(DrawList list)
    {
        if (sprite is null || Color.A <= 0)
            return;
        if (TiledSize is { } size)
            DrawTiled(list, sprite, size);
        else
            list.Sprite(sprite, Transform.WorldMatrix, Color, Look, FlipX, FlipY);
    }

    static Rect Fill(Sprite sprite, Vector2 size)
    {
        // The pivot counts from the frame's top but Y points up here, so it is turned over. Pivot
        // (16, 32) in a 32 x 32 frame gives (0.5, 0); size (4, 2) then spans -2 to 2 and 0 to 2.
        var pivot = new Vector2(sprite.Pivot.X, sprite.Size.Y - sprite.Pivot.Y) / sprite.Size;
        return new Rect(-pivot.X * size.X, -pivot.Y * size.Y, size.X, size.Y);
    }

    void DrawTiled(DrawList list, Sprite tile, Vector2 size)
    {
        var look = Look;
        // The list gets a texture here, not the sprite, so the sprite's palette is filled in, on a
        // copy that leaves Look unchanged.
        look.Palette ??= tile.Palette;
        var area = Fill(tile, size);
        // The flip comes before the world matrix, so it mirrors around the pivot.
        var world = Matrix3x2.CreateScale(FlipX ? -1 : 1, FlipY ? -1 : 1) * Transform.WorldMatrix;
        var (source, border) = (tile.Source, tile.Border);
        for (float y = 0, height; y < size.Y * Engine.Sprite.PixelsPerUnit; y += height)
        {
            var bottom = Part(y, size.Y, source.Height, border.Y, border.W, out height);
            for (float x = 0, width; x < size.X * Engine.Sprite.PixelsPerUnit; x += width)
            {
                var left = Part(x, size.X, source.Width, border.X, border.Z, out width);
                var min = area.Min + new Vector2(x, y) / Engine.Sprite.PixelsPerUnit;
                var max = min + new Vector2(width, height) / Engine.Sprite.PixelsPerUnit;
                list.Add(
                    tile.Texture,
                    new Rect(source.X + left, source.Y + source.Height - bottom - height, width, height),
                    Vector2.Transform(min, world),
                    Vector2.Transform(new(min.X, max.Y), world),
                    Vector2.Transform(max, world),
                    Vector2.Transform(new(max.X, min.Y), world),
                    Color,
                    look
                );
            }
        }
    }

    /// <summary>Finds the source pixels for a position: the first border, the repeated middle, or the last border.</summary>
    static float Part(float at, float size, float source, float first, float last, out float length)
    {
        // With a source of 16, borders of 4 and a size of 30 pixels, the end is 26 and the strips
        // are 4, 8, 8, 6 and 4 long.
        var end = size * Engine.Sprite.PixelsPerUnit - last;
        if (at < first)
        {
            length = first - at;
            return at;
        }
        if (at >= end)
        {
            length = Math.Max(end + last - at, 1);
            return source - last;
        }
        // At least one pixel of middle is assumed, so that the caller's loop advances even when
        // the borders take up the whole sprite.
        length = Math.Min(Math.Max(source - first - last, 1), end - at);
        return first;
    }
}
