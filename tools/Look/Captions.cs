using System.Text;
using Emberway.Engine;
using Raylib_cs;

namespace Emberway.Look;

/// <summary>Small text on a finished picture.</summary>
static unsafe class Captions
{
    const int LetterSize = 10;

    static readonly List<(string Text, int X, int Y)> lines = [];

    /// <summary>Adds a text at a position in screen pixels from the top left.</summary>
    public static void Add(string text, int x, int y) => lines.Add((text, x, y));

    public static void Write(Pixels picture)
    {
        fixed (byte* data = picture.Data)
        {
            var image = new Image
            {
                Data = data,
                Width = picture.Width,
                Height = picture.Height,
                Mipmaps = 1,
                Format = PixelFormat.UncompressedR8G8B8A8,
            };
            foreach (var (text, x, y) in lines)
            {
                fixed (byte* letters = Encoding.ASCII.GetBytes(text + '\0'))
                    Raylib.ImageDrawText(&image, (sbyte*)letters, x, y, LetterSize, Raylib_cs.Color.White);
            }
        }
    }
}
