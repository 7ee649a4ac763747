using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Engine.Ui;

/// <summary>Paints the interface as 170 x 300 pixels without a window: unrotated pictures, clip areas, tint and alpha.</summary>
public sealed class Painting
{
    readonly Pixels pixels = new(Screen.ArtWidth, Screen.ArtHeight);
    readonly DrawList list = new();

    public Painting()
    {
        foreach (var renderer in Renderer.Active.Order(Comparer<Renderer>.Create(Renderer.Compare)))
            renderer.Draw(list);
        foreach (var quad in list.Quads)
            Paint(quad);
    }

    public int Quads => list.Count;

    public Pixels Pixels => pixels;

    /// <summary>The colour at an interface pixel, counted from the middle, y up: "red", "clear" or its numeric values.</summary>
    public string At(int x, int y)
    {
        var at = ((Screen.ArtHeight / 2 - 1 - y) * Screen.ArtWidth + x + Screen.ArtWidth / 2) * 4;
        return (pixels.Data[at], pixels.Data[at + 1], pixels.Data[at + 2], pixels.Data[at + 3]) switch
        {
            (_, _, _, 0) => "clear",
            (255, 0, 0, 255) => "red",
            (0, 255, 0, 255) => "green",
            (0, 0, 255, 255) => "blue",
            (255, 255, 255, 255) => "white",
            (0, 0, 0, 255) => "black",
            var other => other.ToString(),
        };
    }

    /// <summary>A row of pixels from the left as letters: r, g, b, w, k for black, "." for nothing, "?" for other colours.</summary>
    public string Row(int x, int y, int length) =>
        string.Concat(
            Enumerable
                .Range(x, length)
                .Select(at =>
                    At(at, y) switch
                    {
                        "red" => 'r',
                        "green" => 'g',
                        "blue" => 'b',
                        "white" => 'w',
                        "black" => 'k',
                        "clear" => '.',
                        _ => '?',
                    }
                )
        );

    public string Column(int x, int y, int length) => string.Concat(Enumerable.Range(y, length).Select(at => Row(x, at, 1)));

    void Paint(in DrawList.Quad quad)
    {
        var clip = list.Clips[quad.Clip];
        var (from, to) = (ToPixels(Vector2.Min(quad.BottomLeft, quad.TopRight)), ToPixels(Vector2.Max(quad.BottomLeft, quad.TopRight)));
        var source = quad.Texture.Pixels;
        for (var y = Math.Max(0, (int)MathF.Round(from.Y)); y < Math.Min(Screen.ArtHeight, MathF.Round(to.Y)); y++)
        {
            for (var x = Math.Max(0, (int)MathF.Round(from.X)); x < Math.Min(Screen.ArtWidth, MathF.Round(to.X)); x++)
            {
                var middle = new Vector2(x + 0.5f, y + 0.5f);
                if (!clip.Shows(ToWorld(middle)))
                    continue;
                var across = (middle - ToPixels(quad.BottomLeft)) / (ToPixels(quad.TopRight) - ToPixels(quad.BottomLeft));
                var column = Math.Clamp((int)MathF.Floor(quad.Source.X + across.X * quad.Source.Width), 0, source.Width - 1);
                var row = Math.Clamp((int)MathF.Floor(quad.Source.Y + (1 - across.Y) * quad.Source.Height), 0, source.Height - 1);
                Blend(x, y, source.Data.AsSpan((row * source.Width + column) * 4, 4), quad.Tint);
            }
        }
    }

    void Blend(int x, int y, ReadOnlySpan<byte> texel, Color tint)
    {
        var under = pixels.Data.AsSpan(((Screen.ArtHeight - 1 - y) * Screen.ArtWidth + x) * 4, 4);
        var alpha = texel[3] / 255f * tint.A;
        ReadOnlySpan<float> colors = [tint.R, tint.G, tint.B];
        for (var i = 0; i < 3; i++)
            under[i] = (byte)MathF.Round(under[i] * (1 - alpha) + texel[i] * colors[i] * alpha);
        under[3] = (byte)MathF.Round(under[3] + (255 - under[3]) * alpha);
    }

    static Vector2 ToPixels(Vector2 world) => world * 150 + new Vector2(85, 150);

    static Vector2 ToWorld(Vector2 pixel) => (pixel - new Vector2(85, 150)) / 150;
}
