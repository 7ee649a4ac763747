namespace Emberway.Forge;

/// <summary>Places rectangles on a page, tallest first, in rows.</summary>
public static class Packer
{
    const int Gap = 1;

    public static (int Width, int Height) Pack(IReadOnlyList<(int Width, int Height)> sizes, (int X, int Y)[] places)
    {
        var area = sizes.Sum(size => (size.Width + Gap) * (size.Height + Gap));
        var widest = sizes.Count == 0 ? 1 : sizes.Max(size => size.Width);
        var width = Math.Max(widest, (int)Math.Ceiling(Math.Sqrt(area * 1.05)));
        int x = 0,
            y = 0,
            row = 0;
        foreach (var i in Enumerable.Range(0, sizes.Count).OrderByDescending(i => sizes[i].Height).ThenByDescending(i => sizes[i].Width))
        {
            if (x + sizes[i].Width > width)
            {
                x = 0;
                y += row + Gap;
                row = 0;
            }
            places[i] = (x, y);
            x += sizes[i].Width + Gap;
            row = Math.Max(row, sizes[i].Height);
        }
        return (width, Math.Max(1, y + row));
    }
}
