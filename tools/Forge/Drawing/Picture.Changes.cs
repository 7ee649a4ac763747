namespace Emberway.Forge;

public sealed partial class Picture
{
    static readonly (int X, int Y)[] Beside = [(0, -1), (-1, 0), (1, 0), (0, 1)];

    /// <summary>Copies the drawn pixels of another picture, with its top left corner at the given position.</summary>
    public Picture Stamp(Picture other, int x, int y)
    {
        for (var j = Math.Max(0, -y); j < Math.Min(other.Height, Height - y); j++)
        {
            for (var i = Math.Max(0, -x); i < Math.Min(other.Width, Width - x); i++)
            {
                var ink = other.pixels[j * other.Width + i];
                if (!ink.IsNone)
                    pixels[(y + j) * Width + x + i] = ink;
            }
        }
        return this;
    }

    /// <summary>Draws an outline around everything drawn, in the given ink or in the outline tone of the neighbouring pixel.</summary>
    public Picture Outline(Ink? ink = null)
    {
        var before = (Ink[])pixels.Clone();
        for (var y = 0; y < Height; y++)
        {
            for (var x = 0; x < Width; x++)
            {
                if (!before[y * Width + x].IsNone)
                    continue;
                foreach (var (i, j) in Beside)
                {
                    var near = Holds(x + i, y + j) ? before[(y + j) * Width + x + i] : Ink.None;
                    if (near.IsNone)
                        continue;
                    pixels[y * Width + x] = ink ?? near.Ramp?[0] ?? Ink.Black;
                    break;
                }
            }
        }
        return this;
    }

    public Picture Mirrored()
    {
        var mirrored = new Picture(Width, Height) { PivotX = Width - PivotX, PivotY = PivotY };
        for (var y = 0; y < Height; y++)
        {
            for (var x = 0; x < Width; x++)
                mirrored.pixels[y * Width + Width - 1 - x] = pixels[y * Width + x];
        }
        return mirrored;
    }

    /// <summary>A copy that is turned clockwise by 90 degrees.</summary>
    public Picture Turned()
    {
        var turned = new Picture(Height, Width) { PivotX = Height - PivotY, PivotY = PivotX };
        for (var y = 0; y < Height; y++)
        {
            for (var x = 0; x < Width; x++)
                turned.pixels[x * Height + Height - 1 - y] = pixels[y * Width + x];
        }
        return turned;
    }

    public Picture Recoloured(Ramp from, Ramp to) => Recoloured([(from, to)]);

    /// <summary>Replaces all colours in one pass, so that two ramps can be swapped.</summary>
    public Picture Recoloured((Ramp From, Ramp To)[] colours)
    {
        var copy = Copy();
        for (var i = 0; i < pixels.Length; i++)
        {
            if (Array.Find(colours, change => change.From == pixels[i].Ramp).To is { } ramp)
                copy.pixels[i] = ramp[pixels[i].Tone];
        }
        return copy;
    }
}
