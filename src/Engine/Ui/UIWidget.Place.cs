using System.Numerics;

namespace Emberway.Engine;

/// <summary>The widget's parents in the interface, and the collider that is kept at the widget's size.</summary>
public partial class UIWidget
{
    IUIPart? above;
    BoxCollider2D? fitted;

    internal int PlaceInPanel { get; set; }

    UIPanel? IUIPart.PanelBelow => Above?.PanelBelow;

    IUIPart? Above
    {
        get
        {
            if (above is null or { Destroyed: true })
                above = Object.Get<UIPanel>() ?? UIPart.Above(Transform);
            return above;
        }
    }

    protected override void OnEnable()
    {
        FindPlace();
        UIPart.Announce(Object);
        FindCollider();
        if (anchors == UIAnchorUpdate.Step)
            anchored.Add(this);
        if (HasAnchors)
            UpdateAnchors();
    }

    protected override void OnDisable()
    {
        if (anchors == UIAnchorUpdate.Step)
            anchored.Remove(this);
        Panel?.Remove(this);
        Panel = null;
    }

    protected internal override void OnParentChanged() => FindPlace();

    internal void FindPlace()
    {
        above = null;
        if (!ActiveAndEnabled)
            return;
        var panel = Above?.PanelBelow;
        if (panel == Panel)
            return;
        Panel?.Remove(this);
        Panel = panel;
        panel?.Add(this);
        if (panel is null)
            Log.Warning($"{Name} has no panel above it and won't be seen");
    }

    /// <summary>A collider without its own size covers the widget on the same object.</summary>
    void FindCollider()
    {
        if (fitted is null && Object.Get<BoxCollider2D>() is { } collider && collider.Size == Vector2.One && Object.Get<UIWidget>() == this)
            fitted = collider;
        FitCollider();
    }

    void FitCollider()
    {
        if (fitted is null)
            return;
        fitted.Size = new Vector2(width, height);
        fitted.Offset = LocalArea.Center;
    }
}
