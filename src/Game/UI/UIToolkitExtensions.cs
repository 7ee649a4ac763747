namespace Emberway;

/// <summary>Small things that views do with widgets, beside those of the toolkit itself: keeping them inside the picture.</summary>
public static partial class UIToolkitExtensions
{
    public static Bounds GetWorldBounds(this UIWidget widget) => widget.Corners.Bounds;

    public static void ClampWithinCamBounds(this UIWidget widget, float paddingX, float paddingY)
    {
        widget.ClampWithinCamXBounds(paddingX);
        widget.ClampWithinCamYBounds(paddingY);
    }

    /// <summary>What reaches over an edge is moved inside by the padding. The widget's pivot is taken for its middle.</summary>
    public static void ClampWithinCamXBounds(this UIWidget widget, float padding)
    {
        var (own, picture) = (widget.GetWorldBounds(), UI.CamBounds());
        widget.Transform.Position = widget.Transform.Position with { X = Inside(widget.Transform.Position.X, own.Min.X, own.Max.X, picture.Min.X, picture.Max.X, padding) };
    }

    public static void ClampWithinCamYBounds(this UIWidget widget, float padding)
    {
        var (own, picture) = (widget.GetWorldBounds(), UI.CamBounds());
        widget.Transform.Position = widget.Transform.Position with { Y = Inside(widget.Transform.Position.Y, own.Min.Y, own.Max.Y, picture.Min.Y, picture.Max.Y, padding) };
    }

    static float Inside(float place, float low, float high, float from, float to, float padding)
    {
        var half = (high - low) / 2;
        return low < from ? from + half + padding : high > to ? to - half - padding : place;
    }
}
