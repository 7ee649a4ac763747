using Raylib_cs;

namespace Emberway.Engine.Raylib;

/// <summary>A large texture that many images share, filled from the bottom along a skyline.</summary>
sealed unsafe class TexturePage : IDisposable
{
    readonly record struct Step(int X, int Y, int Width);

    readonly List<Step> skyline = [];

    public TexturePage(int width, int height)
    {
        (Width, Height) = (width, height);
        Id = Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        if (Id == 0)
            throw new InvalidOperationException($"The graphics driver has no room for a texture of {width} x {height}");
        skyline.Add(new Step(0, 0, width));
    }

    public uint Id { get; }

    public int Width { get; }

    public int Height { get; }

    public bool Disposed { get; private set; }

    public bool TryPlace(int width, int height, out int x, out int y)
    {
        (x, y) = (0, int.MaxValue);
        var best = -1;
        for (var i = 0; i < skyline.Count; i++)
        {
            if (Rest(i, width) is { } top && top + height <= Height && top < y)
                (best, x, y) = (i, skyline[i].X, top);
        }
        if (best < 0)
            return false;
        Cover(best, new Step(x, y + height, width));
        return true;
    }

    /// <summary>
    /// The height at which an image of that width would rest on the skyline from this step on; null when it would extend beyond the page.
    /// </summary>
    int? Rest(int index, int width)
    {
        if (skyline[index].X + width > Width)
            return null;
        var top = 0;
        for (var left = width; left > 0; left -= skyline[index++].Width)
            top = Math.Max(top, skyline[index].Y);
        return top;
    }

    void Cover(int index, Step step)
    {
        var end = step.X + step.Width;
        while (index < skyline.Count && skyline[index].X + skyline[index].Width <= end)
            skyline.RemoveAt(index);
        if (index < skyline.Count)
        {
            var next = skyline[index];
            skyline[index] = new Step(end, next.Y, next.X + next.Width - end);
        }
        skyline.Insert(index, step);
    }

    public void Write(int x, int y, Pixels pixels)
    {
        fixed (byte* data = pixels.Data)
            Rlgl.UpdateTexture(Id, x, y, pixels.Width, pixels.Height, PixelFormat.UncompressedR8G8B8A8, data);
    }

    public void Dispose()
    {
        Disposed = true;
        Rlgl.UnloadTexture(Id);
    }
}
