namespace Emberway.Forge;

/// <summary>
/// A small picture that is drawn pixel by pixel; (0, 0) is its top left corner. Use tones of ramps wherever a palette recolours the picture; plain
/// colours are enough for icons, tiles and windows.
/// </summary>
public sealed partial class Picture
{
    readonly Ink[] pixels;

    public Picture(int width, int height)
    {
        Width = width;
        Height = height;
        PivotX = width / 2;
        PivotY = height / 2;
        pixels = new Ink[width * height];
    }

    public int Width { get; }

    public int Height { get; }

    /// <summary>The place that stands on the object's position, counted from the top left corner.</summary>
    public int PivotX { get; set; }

    public int PivotY { get; set; }

    /// <summary>Reading outside the picture returns an empty ink, and drawing outside does nothing.</summary>
    public Ink this[int x, int y]
    {
        get => Holds(x, y) ? pixels[y * Width + x] : Ink.None;
        set
        {
            if (Holds(x, y))
                pixels[y * Width + x] = value;
        }
    }

    public bool Holds(int x, int y) => (uint)x < (uint)Width && (uint)y < (uint)Height;

    public ReadOnlySpan<Ink> Row(int y) => pixels.AsSpan(y * Width, Width);

    public Picture Copy()
    {
        var copy = new Picture(Width, Height) { PivotX = PivotX, PivotY = PivotY };
        pixels.CopyTo(copy.pixels, 0);
        return copy;
    }

    /// <summary>The smallest rectangle that holds every drawn pixel; empty for an empty picture.</summary>
    public (int X, int Y, int Width, int Height) Bounds()
    {
        int left = Width,
            top = Height,
            right = -1,
            bottom = -1;
        for (var y = 0; y < Height; y++)
        {
            for (var x = 0; x < Width; x++)
            {
                if (pixels[y * Width + x].IsNone)
                    continue;
                left = Math.Min(left, x);
                right = Math.Max(right, x);
                top = Math.Min(top, y);
                bottom = y;
            }
        }
        return right < 0 ? default : (left, top, right - left + 1, bottom - top + 1);
    }

    public Picture Crop(int x, int y, int width, int height)
    {
        var part = new Picture(width, height) { PivotX = PivotX - x, PivotY = PivotY - y };
        part.Stamp(this, -x, -y);
        return part;
    }
}
