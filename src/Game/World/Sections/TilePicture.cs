namespace Emberway;

/// <summary>A piece of a tile map as it is drawn: a rectangle of a texture at a position in the section.</summary>
/// <param name="Frames">Animated grounds have several rectangles, shown in turn.</param>
/// <param name="Place">In the section's local units.</param>
public readonly record struct TilePicture(Texture Texture, Palette? Palette, Rect[] Frames, Rect Place)
{
    const float Unit = 1 / Sprite.PixelsPerUnit;

    /// <summary>A whole sprite with its pivot at the position.</summary>
    public static TilePicture Of(Sprite sprite, Vector2 place)
    {
        var corner = new Vector2(sprite.Trim.X - sprite.Pivot.X, sprite.Pivot.Y - sprite.Trim.Y - sprite.Source.Height) * Unit;
        return new TilePicture(
            sprite.Texture,
            sprite.Palette,
            [sprite.Source],
            new Rect(place.X + corner.X, place.Y + corner.Y, sprite.Source.Width * Unit, sprite.Source.Height * Unit)
        );
    }

    /// <summary>The same rectangle of each sprite's frame, with its lower left corner at the position. Null where the sprite is empty.</summary>
    public static TilePicture? Part(Sprite[] sprites, Rect part, Vector2 place)
    {
        var first = sprites[0];
        // Sprite sheets are trimmed, so the rectangle may extend beyond the stored part of the frame.
        var min = Vector2.Max(part.Min, first.Trim);
        var max = Vector2.Min(part.Max, first.Trim + first.Source.Size);
        if (min.X >= max.X || min.Y >= max.Y)
            return null;
        var size = max - min;
        var frames = new Rect[sprites.Length];
        for (var i = 0; i < frames.Length; i++)
        {
            var corner = sprites[i].Source.Min + min - sprites[i].Trim;
            frames[i] = new Rect(corner.X, corner.Y, size.X, size.Y);
        }
        var offset = new Vector2(min.X - part.X, part.Top - max.Y) * Unit;
        return new TilePicture(first.Texture, first.Palette, frames, new Rect(place.X + offset.X, place.Y + offset.Y, size.X * Unit, size.Y * Unit));
    }
}
