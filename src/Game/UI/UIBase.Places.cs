namespace Emberway;

/// <summary>The view's position on the screen, and its waiting position outside. All values are in interface pixels.</summary>
public abstract partial class UIBase
{
    readonly Dictionary<UIWidget, int> _originalTopAnchors = [];
    readonly Dictionary<UIWidget, int> _originalBottomAnchors = [];

    /// <summary>The view's size.</summary>
    public Vector2 dimentions;

    public Bounds LocalBounds() => Bounds.FromSize(Vector3.Zero, new Vector3(dimentions, 0));

    public Vector2 WorldSize() => dimentions * UI.RootScale;

    public Bounds WorldBounds() => Bounds.FromSize(Transform.Position, new Vector3(WorldSize(), 0));

    public Vector2 TransInPos() => GetTransPosition(transInPos, LocalBounds());

    public Vector2 TransOutPos() => GetTransPosition(transOutPos, LocalBounds());

    /// <summary>The centre of an object that lies just outside the screen on that side.</summary>
    public static Vector2 GetTransPosition(UIPosition position, Bounds bounds) => Outside(position, bounds, UI.FinalCamBounds());

    public static Vector2 GetWorldTransPosition(UIPosition position, Bounds bounds) => Outside(position, bounds, UI.CamBounds());

    static Vector2 Outside(UIPosition position, Bounds bounds, Bounds picture)
    {
        var side = UI.SideOf(position);
        return side == Vector2.Zero
            ? Vector2.Zero
            : new Vector2(picture.Center.X, picture.Center.Y) + side * new Vector2(picture.Extents.X + bounds.Extents.X, picture.Extents.Y + bounds.Extents.Y);
    }

    /// <summary>Offsets both edges from their original anchors, so repeated calls don't add up.</summary>
    public void OffsetTopAndBottomAnchors(UIWidget widget, int offset)
    {
        if (widget.Top is { } top)
        {
            _originalTopAnchors.TryAdd(widget, (int)top.Y);
            widget.Top = top with { Y = _originalTopAnchors[widget] + offset };
        }
        if (widget.Bottom is { } bottom)
        {
            _originalBottomAnchors.TryAdd(widget, (int)bottom.Y);
            widget.Bottom = bottom with { Y = _originalBottomAnchors[widget] + offset };
        }
        widget.UpdateAnchors();
    }
}
