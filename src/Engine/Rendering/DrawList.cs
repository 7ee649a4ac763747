using System.Numerics;

namespace Emberway.Engine;

/// <summary>
/// The content of a camera's frame, back to front. The list only stores it; the back end turns it into as few draw calls as the textures allow. Lists
/// are reused, and allocate nothing once they have grown.
/// </summary>
public sealed class DrawList
{
    Quad[] quads = new Quad[1024];
    readonly List<Clip> clips = [Clip.None];
    readonly Stack<int> open = new([0]);

    /// <summary>A piece of a texture, in pixels from its top left, between four corners.</summary>
    public struct Quad
    {
        public Texture Texture;
        public Rect Source;
        public Vector2 BottomLeft,
            TopLeft,
            TopRight,
            BottomRight;
        public Color Tint;
        public SpriteLook Look;
        public int Clip;
    }

    /// <summary>Only pixels inside the area are shown, except for those inside the hole if it has a size.</summary>
    public readonly record struct Clip(Rect Area, Rect Hole)
    {
        public static readonly Clip None = new(new Rect(-1e9f, -1e9f, 2e9f, 2e9f), default);

        public bool Shows(Vector2 point) => Area.Contains(point) && !(Hole.Width > 0 && Hole.Contains(point));
    }

    public int Count { get; private set; }

    /// <summary>The camera's view; large objects may leave out parts outside it.</summary>
    public Rect View { get; set; } = Clip.None.Area;

    public ReadOnlySpan<Quad> Quads => quads.AsSpan(0, Count);

    public IReadOnlyList<Clip> Clips => clips;

    public void Clear()
    {
        // An old frame must not keep unused textures alive.
        Array.Clear(quads, 0, Count);
        Count = 0;
        clips.RemoveRange(1, clips.Count - 1);
        open.Clear();
        open.Push(0);
    }

    /// <summary>Draws a sprite in its own size around its pivot.</summary>
    public void Sprite(Sprite sprite, in Matrix3x2 world, Color tint, in SpriteLook look, bool flipX = false, bool flipY = false)
    {
        const float unit = 1 / Engine.Sprite.PixelsPerUnit;
        var left = (sprite.Trim.X - sprite.Pivot.X) * unit;
        var top = (sprite.Pivot.Y - sprite.Trim.Y) * unit;
        var right = left + sprite.Source.Width * unit;
        var bottom = top - sprite.Source.Height * unit;
        if (flipX)
            (left, right) = (-left, -right);
        if (flipY)
            (bottom, top) = (-bottom, -top);
        var worn = look;
        if (sprite.Texture.Indexed)
            worn.Palette ??= sprite.Palette;
        Add(
            sprite.Texture,
            sprite.Source,
            Vector2.Transform(new(left, bottom), world),
            Vector2.Transform(new(left, top), world),
            Vector2.Transform(new(right, top), world),
            Vector2.Transform(new(right, bottom), world),
            tint,
            worn
        );
    }

    /// <summary>Draws any part of a texture (pixels from its top left) between four corners.</summary>
    public void Add(
        Texture texture,
        Rect source,
        Vector2 bottomLeft,
        Vector2 topLeft,
        Vector2 topRight,
        Vector2 bottomRight,
        Color tint,
        in SpriteLook look = default
    )
    {
        if (Count == quads.Length)
            Array.Resize(ref quads, quads.Length * 2);
        ref var quad = ref quads[Count++];
        quad.Texture = texture;
        quad.Source = source;
        (quad.BottomLeft, quad.TopLeft, quad.TopRight, quad.BottomRight) = (bottomLeft, topLeft, topRight, bottomRight);
        quad.Tint = tint;
        quad.Look = look;
        quad.Clip = open.Peek();
    }

    /// <summary>
    /// Clips everything until the matching <see cref="PopClip"/> to the area, and to all enclosing ones. An inverse area cuts a hole instead; a hole
    /// inside a hole replaces the outer one.
    /// </summary>
    public void PushClip(Rect area, bool inverse = false)
    {
        var outer = clips[open.Peek()];
        clips.Add(inverse ? outer with { Hole = area } : outer with { Area = area.Intersect(outer.Area) });
        open.Push(clips.Count - 1);
    }

    public void PopClip() => open.Pop();
}
