using System.Numerics;

namespace Emberway.Engine;

/// <summary>
/// A group of widgets that is drawn as a unit: above other panels by sorting order, then depth, then age. A panel inside another one inherits its
/// sorting order and layer unless it has its own, so it always lies above it.
/// </summary>
public sealed class UIPanel : Renderer, IUIPart
{
    /// <summary>Below this alpha nothing is visible any more.</summary>
    internal const float Unseen = 1 / 510f;

    static readonly Comparison<UIWidget?> byDepth = static (a, b) =>
    {
        var order = a!.Depth.CompareTo(b!.Depth);
        return order == 0 ? a.InstanceId.CompareTo(b.InstanceId) : order;
    };

    readonly List<UIWidget?> widgets = [];
    bool gaps;
    bool unsorted;
    SortingLayer? layer;
    int? order;
    IUIPart? above;

    public float Alpha { get; set; } = 1;

    public int Depth { get; set; }

    public override int SortingDepth => Depth;

    public override SortingLayer SortingLayer
    {
        get => layer ?? Around?.SortingLayer ?? SortingLayer.Default;
        set => layer = value;
    }

    public override int SortingOrder
    {
        get => order ?? Around?.SortingOrder ?? 0;
        set => order = value;
    }

    /// <summary>The visible area, as centre and size in the panel's pixels. A size of 0 doesn't clip.</summary>
    public Vector4 Clip { get; set; }

    /// <summary>Moves the clip area; when a panel is scrolled, the panel moves one way and this offset the other.</summary>
    public Vector2 ClipOffset { get; set; }

    /// <summary>Hides the inside of the clip area instead of the outside.</summary>
    public bool ClipInverse { get; set; }

    public bool IsClipped => Clip.Z > 0 && Clip.W > 0;

    /// <summary>The clip area in the panel's own pixels, including the offset.</summary>
    public Rect ClipArea => Rect.FromCenter(new Vector2(Clip.X, Clip.Y) + ClipOffset, new Vector2(Clip.Z, Clip.W));

    /// <summary>The clip area's corners in the world; without clipping, those of the whole screen.</summary>
    public UICorners Corners => IsClipped ? UICorners.Of(ClipArea, Transform) : Picture;

    UICorners Picture => Root is { } root ? UICorners.Of(root.Area, root.Transform) : UICorners.Of(default, Transform);

    public float FinalAlpha
    {
        get
        {
            var around = Above;
            return around is null ? Alpha : Alpha * around.FinalAlpha;
        }
    }

    UIPanel? IUIPart.PanelBelow => this;

    /// <summary>The panel that contains this one.</summary>
    public UIPanel? Around => Above?.PanelBelow;

    IUIPart? Above
    {
        get
        {
            if (above is null or { Destroyed: true })
                above = UIPart.Above(Transform);
            return above;
        }
    }

    UIRoot? Root => Object.GetInParents<UIRoot>();

    public override Bounds Bounds => ClipInverse ? Picture.Bounds : Corners.Bounds;

    /// <summary>Returns true when a point of the world is visible in this panel and in all panels around it.</summary>
    public bool IsVisible(Vector3 point)
    {
        if (IsClipped)
        {
            var local = Transform.InverseTransformPoint(point);
            if (ClipArea.Contains(new Vector2(local.X, local.Y)) == ClipInverse)
                return false;
        }
        return Around?.IsVisible(point) ?? true;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        above = null;
        Announce();
    }

    protected override void OnDestroy() => Announce();

    void Announce()
    {
        for (var i = 0; i < Object.Components.Count; i++)
            (Object.Components[i] as UIWidget)?.FindPlace();
        UIPart.Announce(Object);
    }

    protected internal override void OnParentChanged()
    {
        base.OnParentChanged();
        above = null;
    }

    internal void Add(UIWidget widget)
    {
        // Drawing removes the gaps too, but the list of a panel that isn't drawn would keep growing.
        if (gaps && widgets.Count == widgets.Capacity)
            Sort();
        widget.PlaceInPanel = widgets.Count;
        widgets.Add(widget);
        unsorted = true;
        Object.Get<UIScrollView>()?.ForgetBounds();
    }

    internal void Remove(UIWidget widget)
    {
        widgets[widget.PlaceInPanel] = null;
        gaps = true;
        Object.Get<UIScrollView>()?.ForgetBounds();
    }

    internal void Resort() => unsorted = true;

    void Sort()
    {
        if (!gaps && !unsorted)
            return;
        if (gaps)
            widgets.RemoveAll(static widget => widget is null);
        if (unsorted)
            widgets.Sort(byDepth);
        for (var i = 0; i < widgets.Count; i++)
            widgets[i]!.PlaceInPanel = i;
        gaps = unsorted = false;
    }

    public override void Draw(DrawList list)
    {
        if (FinalAlpha <= Unseen)
            return;
        Sort();
        var seen = Seen;
        var clips = PushClips(list);
        for (var i = 0; i < widgets.Count; i++)
            widgets[i]!.Draw(list, seen);
        while (clips-- > 0)
            list.PopClip();
    }

    internal bool Shows(UIWidget widget) => widget.Touches(Seen);

    /// <summary>The part of the world in which this panel's content can be visible.</summary>
    Rect Seen
    {
        get
        {
            var seen = Root is null ? new Rect(-1e6f, -1e6f, 2e6f, 2e6f) : ToRect(Picture);
            for (var panel = this; panel is not null; panel = panel.Around)
            {
                if (!panel.IsClipped || panel.ClipInverse)
                    continue;
                seen = seen.Intersect(ToRect(panel.Corners));
            }
            return seen;
        }
    }

    int PushClips(DrawList list)
    {
        var outer = Around?.PushClips(list) ?? 0;
        if (!IsClipped)
            return outer;
        list.PushClip(ToRect(Corners), ClipInverse);
        return outer + 1;
    }

    static Rect ToRect(UICorners corners)
    {
        var bounds = corners.Bounds;
        return Rect.FromMinMax(new Vector2(bounds.Min.X, bounds.Min.Y), new Vector2(bounds.Max.X, bounds.Max.Y));
    }
}
