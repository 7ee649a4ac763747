using System.Numerics;

namespace Emberway.Engine;

/// <summary>Dragging its object scrolls a scroll view: the nearest one above, or another by name.</summary>
public sealed class UIDragScrollView : Component, IUIEvents
{
    UIScrollView? scrollView;

    /// <summary>The name of the scroll view's object, when the drag area is outside it.</summary>
    public string View { get; set; } = "";

    public UIScrollView? ScrollView
    {
        get => scrollView.OrNone() ?? Object.GetInParents<UIScrollView>();
        set => scrollView = value;
    }

    protected override void OnEnable()
    {
        if (scrollView is null && View != "")
            scrollView = UIFind.Near(Object, View)?.Get<UIScrollView>();
    }

    public void OnPress(bool pressed)
    {
        if (pressed)
            ScrollView?.Press();
        else
            ScrollView?.LetGo();
    }

    public void OnDrag(Vector2 delta)
    {
        if (ScrollView is not { } view)
            return;
        if (!view.IsDragged)
        {
            // A finger that trembles on a button of the list clicks it as long as the list rests.
            delta = UIPointer.TotalDrag;
            if (!view.Follows(delta))
                return;
            view.DragBegins();
        }
        if (!view.MayBeClicked)
            UIPointer.LeavePressed();
        if (delta != Vector2.Zero)
            view.Drag(delta);
    }

    public void OnDragEnd() => ScrollView?.DragEnds();

    public void OnScroll(float delta) => ScrollView?.Wheel(delta);
}
