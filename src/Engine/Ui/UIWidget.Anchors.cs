using System.Numerics;

namespace Emberway.Engine;

/// <summary>
/// Anchored edges: each follows a fraction of the target's width or height (0 to 1 from the lower left) plus interface pixels. With one edge of an
/// axis anchored, the widget keeps its size and moves; with both, it stretches.
/// </summary>
public partial class UIWidget
{
    static readonly UISteppedList<UIWidget> anchored = new();

    UIAnchorUpdate anchors;
    Transform? anchorTarget;

    /// <summary>Templates write "1 -4" for four pixels left of the target's right edge.</summary>
    public Vector2? Left { get; set; }

    public Vector2? Right { get; set; }

    public Vector2? Bottom { get; set; }

    public Vector2? Top { get; set; }

    public bool HasAnchors => Left is not null || Right is not null || Bottom is not null || Top is not null;

    public UIAnchorUpdate Anchors
    {
        get => anchors;
        set
        {
            if (anchors == value)
                return;
            anchors = value;
            anchored.Remove(this);
            if (value == UIAnchorUpdate.Step && ActiveAndEnabled)
                anchored.Add(this);
        }
    }

    /// <summary>The target of the anchors. Null means the nearest widget or clipped panel above, or the whole screen.</summary>
    public Transform? AnchorTarget
    {
        get => anchorTarget.OrNone();
        set => anchorTarget = value;
    }

    /// <summary>Anchors all four edges and moves them at once.</summary>
    public void SetAnchors(Transform? target, Vector2? left, Vector2? bottom, Vector2? right, Vector2? top)
    {
        anchorTarget = target;
        (Left, Bottom, Right, Top) = (left, bottom, right, top);
        UpdateAnchors();
    }

    public void UpdateAnchors()
    {
        if (!HasAnchors || Transform.Parent is not { } parent || FindTarget() is not { } target)
            return;
        var scale = Transform.LocalScale;
        var around = target.In(parent);
        var offset = pivot.ToVector();
        var place = Transform.LocalPosition;
        (place.X, var newWidth) = Hold(Left, Right, around.X, around.Width, place.X, width, MathF.Abs(scale.X), offset.X);
        (place.Y, var newHeight) = Hold(Bottom, Top, around.Y, around.Height, place.Y, height, MathF.Abs(scale.Y), offset.Y);
        Transform.LocalPosition = new Vector3(Clean(place.X), Clean(place.Y), place.Z);
        if (Left is not null && Right is not null || Bottom is not null && Top is not null)
            SetSize(newWidth, newHeight);
    }

    /// <summary>Converting to world coordinates and back causes rounding errors, which would place sprites between two pixels.</summary>
    static float Clean(float pixels) => MathF.Round(pixels * 64) / 64;

    static (float Place, int Size) Hold(Vector2? low, Vector2? high, float from, float length, float place, int size, float scale, float pivot)
    {
        var lowEdge = from + length * low?.X + low?.Y;
        var highEdge = from + length * high?.X + high?.Y;
        if (lowEdge is { } a && highEdge is { } b)
            return (a + (b - a) * pivot, scale == 0 ? size : (int)MathF.Round((b - a) / scale));
        if (lowEdge is { } onlyLow)
            return (onlyLow + size * scale * pivot, size);
        if (highEdge is { } onlyHigh)
            return (onlyHigh - size * scale * (1 - pivot), size);
        return (place, size);
    }

    UICorners? FindTarget()
    {
        if (AnchorTarget is { } chosen)
            return CornersOf(chosen) ?? new UICorners(chosen.Position, chosen.Position, chosen.Position, chosen.Position);
        for (var at = Transform.Parent; at is not null; at = at.Parent)
        {
            if (CornersOf(at) is { } corners)
                return corners;
        }
        return null;
    }

    static UICorners? CornersOf(Transform target)
    {
        if (target.Object.Get<UIWidget>() is { } widget)
            return widget.Corners;
        if (target.Object.Get<UIPanel>() is { IsClipped: true } panel)
            return panel.Corners;
        return target.Object.Get<UIRoot>() is { } root ? UICorners.Of(root.Area, target) : null;
    }

    internal static void StepAnchors() => anchored.Walk(0, static (widget, _) => widget.UpdateAnchors());

    internal static void ResetAnchors() => anchored.Clear();
}
