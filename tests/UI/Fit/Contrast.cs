using Emberway.Engine;
using Emberway.Tests.Engine;

namespace Emberway.Tests.Views;

/// <summary>Tells how clearly letters stand out from what lies around them in the finished picture.</summary>
sealed class Contrast
{
    const int Width = Screen.ArtWidth;
    const int Height = Screen.ArtHeight;

    readonly Dictionary<(int X, int Y), (Color Color, float Light)> picture = [];

    public Contrast()
    {
        foreach (var (index, pixel) in Canvas.ShootScene(Width, Height).Data.Chunk(4).Index())
        {
            var color = Color.FromBytes(pixel[0], pixel[1], pixel[2]);
            picture[(index % Width - Width / 2, Height / 2 - 1 - index / Width)] = (color, LightOf(color));
        }
    }

    /// <summary>
    /// The contrast at the edges of the letters, from 1 (invisible) to 21 (black on white). Null when a good part of the text lies outside the picture or
    /// under something else, be it only a shade.
    /// </summary>
    public float? Of(UILabel label)
    {
        var letters = WidgetPixels.Of(label).DistinctBy(pixel => (pixel.X, pixel.Y)).ToDictionary(pixel => (pixel.X, pixel.Y), pixel => pixel.Color);
        var seen = letters.Where(letter => picture.TryGetValue(letter.Key, out var pixel) && IsSame(pixel.Color, letter.Value)).ToList();
        if (seen.Count <= 0.7f * letters.Count)
            return null;
        var edges =
            from letter in seen
            from x in new[] { -1, 0, 1 }
            from y in new[] { -1, 0, 1 }
            let beside = (letter.Key.X + x, letter.Key.Y + y)
            where !letters.ContainsKey(beside) && picture.ContainsKey(beside)
            select Ratio(picture[letter.Key].Light, picture[beside].Light);
        var sorted = edges.Order().ToList();
        return sorted[sorted.Count / 2];
    }

    static bool IsSame(Color a, Color b) => MathF.Abs(a.R - b.R) + MathF.Abs(a.G - b.G) + MathF.Abs(a.B - b.B) < 0.02f;

    static float Ratio(float a, float b) => (MathF.Max(a, b) + 0.05f) / (MathF.Min(a, b) + 0.05f);

    static float LightOf(Color color) => 0.2126f * Linear(color.R) + 0.7152f * Linear(color.G) + 0.0722f * Linear(color.B);

    /// <summary>The amount of light that a screen sends out for this part of a colour.</summary>
    static float Linear(float part) => part <= 0.04045f ? part / 12.92f : MathF.Pow((part + 0.055f) / 1.055f, 2.4f);
}
