namespace Emberway;

/// <summary>The position of a widget in the world.</summary>
public static class OV_UISpriteExtension
{
    public static Vector2 GetMidLeft(this UIWidget widget) => Middle(widget.Corners.BottomLeft, widget.Corners.TopLeft);

    public static Vector2 GetMidRight(this UIWidget widget) => Middle(widget.Corners.TopRight, widget.Corners.BottomRight);

    public static Vector2 GetMidTop(this UIWidget widget) => Middle(widget.Corners.TopLeft, widget.Corners.TopRight);

    public static Vector2 GetMidBottom(this UIWidget widget) => Middle(widget.Corners.BottomLeft, widget.Corners.BottomRight);

    static Vector2 Middle(Vector3 a, Vector3 b) => a.MidPoint(b).Vec2();

    public static Vector2 GetWorldSize(this UIWidget widget)
    {
        var corners = widget.Corners;
        return new Vector2(corners.TopRight.X - corners.TopLeft.X, corners.TopLeft.Y - corners.BottomLeft.Y);
    }
}
