using System.Numerics;

namespace Emberway.Engine;

/// <summary>A named part of a texture. Its size is that of the whole frame, even when the sprite itself was trimmed.</summary>
public sealed class Sprite
{
    public const float PixelsPerUnit = 32;

    public required string Name { get; init; }

    /// <summary>"Sheet#name" when it was loaded from a sheet.</summary>
    public string? Path { get; init; }

    public required Texture Texture { get; init; }

    /// <summary>The trimmed rectangle in the texture's pixels, counted from the top left.</summary>
    public required Rect Source { get; init; }

    /// <summary>Size of the untrimmed frame in pixels.</summary>
    public required Vector2 Size { get; init; }

    /// <summary>The position of the trimmed rectangle in the frame, from the frame's top left.</summary>
    public Vector2 Trim { get; init; }

    /// <summary>The point of the frame that is placed at the object's position, from the frame's top left.</summary>
    public Vector2 Pivot { get; init; }

    /// <summary>The left, bottom, right and top border, which slicing doesn't stretch.</summary>
    public Vector4 Border { get; init; }

    /// <summary>The palette of an indexed sprite when no other is chosen.</summary>
    public Palette? Palette { get; init; }

    /// <summary>The whole frame around the pivot, in world units.</summary>
    public Rect LocalRect => new(-Pivot.X / PixelsPerUnit, (Pivot.Y - Size.Y) / PixelsPerUnit, Size.X / PixelsPerUnit, Size.Y / PixelsPerUnit);

    /// <summary>The trimmed part of the frame around the pivot, in world units.</summary>
    public Rect PaintedRect =>
        new(
            (Trim.X - Pivot.X) / PixelsPerUnit,
            (Pivot.Y - Trim.Y - Source.Height) / PixelsPerUnit,
            Source.Width / PixelsPerUnit,
            Source.Height / PixelsPerUnit
        );

    public override string ToString() => Name;
}
