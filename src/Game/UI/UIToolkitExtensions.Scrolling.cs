namespace Emberway;

/// <summary>Scrolling to something at once.</summary>
public static partial class UIToolkitExtensions
{
    /// <summary>As far down the list as the item lies. The offset leads away from the list's middle.</summary>
    public static void InstaCenterOn(this UIScrollView scrollView, Transform transform, float yOffset = 0)
    {
        if (scrollView.VerticalBar is not { } bar)
            return;
        var content = scrollView.ContentBounds;
        var (low, high) = (scrollView.Transform.TransformPoint(new(content.X, content.Y, 0)).Y, scrollView.Transform.TransformPoint(new(content.X, content.Top, 0)).Y);
        var y = transform.Position.Y;
        y += y > (low + high) / 2 ? yOffset : -yOffset;
        bar.Value = high > low ? 1 - Math.Clamp((y - low) / (high - low), 0, 1) : 0;
    }

    /// <summary>Puts a place of the world into the middle of the clipped panel.</summary>
    /// <param name="clampWithinBounds">No further than the content reaches.</param>
    public static void InstaCenterOnPanel(this UIPanel panel, Vector3 Target, bool CanMoveH, bool CanMoveV, Action? OnFinished = null, bool clampWithinBounds = false)
    {
        if (clampWithinBounds)
        {
            var (window, content) = (panel.Corners.Bounds, UIBounds.Absolute(panel.Transform));
            Target.X = Within(Target.X, content.Min.X + window.Extents.X, content.Max.X - window.Extents.X);
            Target.Y = Within(Target.Y, content.Min.Y + window.Extents.Y, content.Max.Y - window.Extents.Y);
        }
        var away = panel.Transform.InverseTransformPoint(Target).Vec2() - panel.ClipArea.Center;
        away = new Vector2(CanMoveH ? away.X : 0, CanMoveV ? away.Y : 0);
        var scale = panel.Transform.LocalScale;
        panel.Transform.LocalPosition -= new Vector3(away.X * scale.X, away.Y * scale.Y, 0);
        panel.ClipOffset += away;
        OnFinished?.Invoke();
    }

    /// <summary>Content smaller than the window has its lower bound above its upper one.</summary>
    static float Within(float value, float low, float high) => value < low ? low : value > high ? high : value;
}
