namespace Emberway.Engine;

/// <summary>An image by size and a way to its pixels, which are read only when something is drawn with it.</summary>
public sealed class Texture(string name, int width, int height, Func<Pixels> read) : IDisposable
{
    /// <summary>One white pixel: plain surfaces and lines are drawn with it.</summary>
    public static readonly Texture White = new("White", 1, 1, () => new Pixels(1, 1, [255, 255, 255, 255]));

    Pixels? pixels;

    public string Name { get; } = name;

    public int Width { get; } = width;

    public int Height { get; } = height;

    /// <summary>The texels are palette columns, not colours.</summary>
    public bool Indexed { get; init; }

    /// <summary>What the back end keeps for it.</summary>
    public object? Handle { get; set; }

    public Pixels Pixels => pixels ??= read();

    /// <summary>The back end has its own copy now.</summary>
    public void DropPixels() => pixels = null;

    public void Dispose()
    {
        (Handle as IDisposable)?.Dispose();
        Handle = null;
        pixels = null;
    }
}
