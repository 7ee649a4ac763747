using System.Numerics;

namespace Emberway.Engine;

/// <summary>The corners of a widget or panel, clockwise from the bottom left.</summary>
public readonly record struct UICorners(Vector3 BottomLeft, Vector3 TopLeft, Vector3 TopRight, Vector3 BottomRight)
{
    public static UICorners Of(Rect area, Transform transform) =>
        new(
            transform.TransformPoint(new(area.X, area.Y, 0)),
            transform.TransformPoint(new(area.X, area.Top, 0)),
            transform.TransformPoint(new(area.Right, area.Top, 0)),
            transform.TransformPoint(new(area.Right, area.Y, 0))
        );

    public Vector3 this[int index] =>
        index switch
        {
            0 => BottomLeft,
            1 => TopLeft,
            2 => TopRight,
            _ => BottomRight,
        };

    public Vector3 Center => (BottomLeft + TopRight) / 2;

    public Bounds Bounds =>
        Bounds.FromMinMax(
            Vector3.Min(Vector3.Min(BottomLeft, TopLeft), Vector3.Min(TopRight, BottomRight)),
            Vector3.Max(Vector3.Max(BottomLeft, TopLeft), Vector3.Max(TopRight, BottomRight))
        );

    /// <summary>The corners in the coordinates of another transform, as a box.</summary>
    public Rect In(Transform transform)
    {
        var min = new Vector2(float.MaxValue);
        var max = new Vector2(float.MinValue);
        for (var i = 0; i < 4; i++)
        {
            var corner = transform.InverseTransformPoint(this[i]);
            min = Vector2.Min(min, new Vector2(corner.X, corner.Y));
            max = Vector2.Max(max, new Vector2(corner.X, corner.Y));
        }
        return Rect.FromMinMax(min, max);
    }
}
