namespace Emberway.Engine.Raylib;

/// <summary>
/// Puts images into shared pages when they are first drawn, so that a scene needs few draw calls. Freed images leave holes; when the holes exceed the
/// rest, all images that are still drawn are packed again.
/// </summary>
sealed class TexturePages : IDisposable
{
    const int PageSize = 4096;

    readonly List<TexturePage> pages = [];
    long filled;
    long freed;
    bool crowded;

    /// <summary>An image's position. Disposing the image releases it.</summary>
    public sealed class Place(TexturePages owner, TexturePage page, int x, int y, int area) : IDisposable
    {
        bool released;

        public TexturePage Page { get; } = page;

        public int X { get; } = x;

        public int Y { get; } = y;

        public bool IsIn(TexturePages pages) => !released && owner == pages && !Page.Disposed;

        public void Dispose()
        {
            if (!released)
                owner.freed += area;
            released = true;
        }
    }

    public Place Find(Texture texture) => texture.Handle is Place place && place.IsIn(this) ? place : Add(texture);

    Place Add(Texture texture)
    {
        var area = texture.Width * texture.Height;
        var (page, x, y) = Room(texture.Width, texture.Height);
        page.Write(x, y, texture.Pixels);
        texture.DropPixels();
        filled += area;
        var place = new Place(this, page, x, y, area);
        texture.Handle = place;
        return place;
    }

    (TexturePage Page, int X, int Y) Room(int width, int height)
    {
        foreach (var page in pages)
        {
            if (page.TryPlace(width, height, out var x, out var y))
                return (page, x, y);
        }
        crowded = true;
        var added = new TexturePage(Math.Max(PageSize, width), Math.Max(PageSize, height));
        pages.Add(added);
        added.TryPlace(width, height, out var left, out var top);
        return (added, left, top);
    }

    /// <summary>Called between frames, when no position is in use.</summary>
    public void Tidy()
    {
        if (crowded && freed > filled / 2)
            Clear();
        crowded = false;
    }

    void Clear()
    {
        foreach (var page in pages)
            page.Dispose();
        pages.Clear();
        (filled, freed) = (0, 0);
    }

    public void Dispose() => Clear();
}
