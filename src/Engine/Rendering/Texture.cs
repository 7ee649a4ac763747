namespace Emberway.Engine;

/// <summary>An image with its size and a function that reads its pixels, which is called when the image is first drawn.</summary>
public sealed class Texture(string name, int width, int height, Func<Pixels> read) : IDisposable
{
    /// <summary>A single white pixel, used to draw plain areas and lines.</summary>
    public static readonly Texture White = new("White", 1, 1, () => new Pixels(1, 1, [255, 255, 255, 255]));

    Pixels? pixels;

    public string Name { get; } = name;

    public int Width { get; } = width;

    public int Height { get; } = height;

    /// <summary>The texels are palette columns, not colours.</summary>
    public bool Indexed { get; init; }

    /// <summary>The back end's own data for the texture.</summary>
    public object? Handle { get; set; }

    public Pixels Pixels => pixels ??= read();

    /// <summary>Called when the back end has its own copy.</summary>
    public void DropPixels() => pixels = null;

    public void Dispose()
    {
        (Handle as IDisposable)?.Dispose();
        Handle = null;
        pixels = null;
    }
}
