using System.Numerics;

namespace Emberway.Engine;

/// <summary>
/// What a camera shows in one picture, back to front. It only keeps what it is told; the back end turns it into as few draws
/// as the textures allow. Lists are reused and allocate nothing once they have grown.
/// </summary>
public sealed class DrawList
{
    Quad[] quads = new Quad[1024];
    readonly List<Clip> clips = [Clip.None];
    readonly Stack<int> open = new([0]);

    public record struct Quad(Texture Texture, Rect Source, Vector2 BottomLeft, Vector2 TopLeft, Vector2 TopRight, Vector2 BottomRight, Color Tint, SpriteLook Look, int Clip);

    /// <summary>Pixels outside the area are dropped; with <see cref="Inverse"/> those inside are.</summary>
    public readonly record struct Clip(Rect Area, bool Inverse)
    {
        public static readonly Clip None = new(new Rect(-1e9f, -1e9f, 2e9f, 2e9f), false);
    }

    public int Count { get; private set; }

    public ReadOnlySpan<Quad> Quads => quads.AsSpan(0, Count);

    public IReadOnlyList<Clip> Clips => clips;

    public void Clear()
    {
        // Dropped textures must not be kept alive by an old picture.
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
        Add(sprite.Texture, sprite.Source, Vector2.Transform(new(left, bottom), world), Vector2.Transform(new(left, top), world),
            Vector2.Transform(new(right, top), world), Vector2.Transform(new(right, bottom), world), tint, worn);
    }

    /// <summary>Draws any part of a texture (pixels from its top left) between four corners.</summary>
    public void Add(Texture texture, Rect source, Vector2 bottomLeft, Vector2 topLeft, Vector2 topRight, Vector2 bottomRight, Color tint, in SpriteLook look = default)
    {
        if (Count == quads.Length)
            Array.Resize(ref quads, quads.Length * 2);
        quads[Count++] = new Quad(texture, source, bottomLeft, topLeft, topRight, bottomRight, tint, look, open.Peek());
    }

    /// <summary>Everything until the matching <see cref="PopClip"/> is cut to the area, and to those around it.</summary>
    public void PushClip(Rect area, bool inverse = false)
    {
        var outer = clips[open.Peek()];
        if (!inverse && !outer.Inverse)
        {
            var min = Vector2.Max(area.Min, outer.Area.Min);
            area = Rect.FromMinMax(min, Vector2.Max(min, Vector2.Min(area.Max, outer.Area.Max)));
        }
        clips.Add(new Clip(area, inverse));
        open.Push(clips.Count - 1);
    }

    public void PopClip() => open.Pop();
}
