namespace Emberway.Engine;

/// <summary>
/// An image's pixels: rows from the top, four bytes for each pixel: red, green, blue, alpha. Indexed images store the palette column in red.
/// </summary>
public sealed class Pixels(int width, int height, byte[] data)
{
    public Pixels(int width, int height)
        : this(width, height, new byte[width * height * 4]) { }

    public int Width { get; } = width;

    public int Height { get; } = height;

    public byte[] Data { get; } = data;
}
