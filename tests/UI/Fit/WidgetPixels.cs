using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Views;

static class WidgetPixels
{
    const float PixelsPerUnit = 150;

    /// <summary>
    /// The visible pixels of letters and pictures with their colours, counted from the screen's middle, y up. A text's outline, which is drawn before
    /// its letters, doesn't count.
    /// </summary>
    public static IEnumerable<(int X, int Y, Color Color)> Of(UIWidget widget)
    {
        var list = new DrawList();
        widget.Draw(list, DrawList.Clip.None.Area);
        for (var i = widget is UILabel { Effect: not UILabelEffect.None } ? list.Count / 2 : 0; i < list.Count; i++)
        {
            var quad = list.Quads[i];
            var (source, picture) = (quad.Source, quad.Texture.Pixels);
            var (left, bottom, right, top) = (Round(quad.BottomLeft.X), Round(quad.BottomLeft.Y), Round(quad.TopRight.X), Round(quad.TopRight.Y));
            for (var y = bottom; y < top; y++)
            for (var x = left; x < right; x++)
            {
                var column = (int)(source.X + (x - left + 0.5f) / (right - left) * source.Width);
                var row = (int)(source.Y + (top - y - 0.5f) / (top - bottom) * source.Height);
                if (picture.Data[(row * picture.Width + column) * 4 + 3] > 0 && widget.Panel!.IsVisible(new Vector3(x + 0.5f, y + 0.5f, 0) / PixelsPerUnit))
                    yield return (x, y, quad.Tint);
            }
        }
    }

    /// <summary>Rounds as the graphics code does: many positions lie half way between two pixels, with small rounding errors.</summary>
    static int Round(float place) => (int)MathF.Floor(place * PixelsPerUnit + 0.56f);
}
