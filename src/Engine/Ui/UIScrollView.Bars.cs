using System.Numerics;

namespace Emberway.Engine;

/// <summary>The scroll view's position as 0 to 1, for scroll bars and for views that restore it.</summary>
public sealed partial class UIScrollView
{
    UIScrollBar? verticalBar;
    UIScrollBar? horizontalBar;
    bool showing;

    /// <summary>The name of the scroll bar's object, for templates.</summary>
    public string Bar { get; set; } = "";

    public UIScrollBar? VerticalBar
    {
        get => verticalBar;
        set => Connect(ref verticalBar, value);
    }

    public UIScrollBar? HorizontalBar
    {
        get => horizontalBar;
        set => Connect(ref horizontalBar, value);
    }

    /// <summary>0 at the left and top, 1 at the other end.</summary>
    public Vector2 Position
    {
        get
        {
            var (seen, content) = (Panel.ClipArea, ContentBounds);
            return new Vector2(Part(seen.X - content.X, content.Width - seen.Width), Part(content.Top - seen.Top, content.Height - seen.Height));
        }
        set
        {
            Stop();
            var (seen, content) = (Panel.ClipArea, ContentBounds);
            var roomX = MathF.Max(content.Width - seen.Width, 0);
            var roomY = MathF.Max(content.Height - seen.Height, 0);
            MoveBy(new Vector2(seen.X - content.X - value.X * roomX, seen.Top - content.Top + value.Y * roomY));
        }
    }

    static float Part(float distance, float room) => room <= 0 ? 0 : Math.Clamp(distance / room, 0, 1);

    protected override void OnEnable()
    {
        base.OnEnable();
        if (Bar != "" && verticalBar is null && horizontalBar is null)
        {
            var bar = UIFind.Near(Object, Bar)?.Get<UIScrollBar>();
            if (Movement == UIMovement.Horizontal)
                HorizontalBar = bar;
            else
                VerticalBar = bar;
        }
        ForgetBounds();
        ShowOnBars();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        IsDragged = false;
        Stop();
    }

    void Connect(ref UIScrollBar? bar, UIScrollBar? value)
    {
        if (bar is not null)
            bar.Changed -= FollowBars;
        bar = value;
        if (value is null)
            return;
        value.List = this;
        value.Changed += FollowBars;
    }

    void FollowBars(float _)
    {
        if (!showing)
            Position = new Vector2(HorizontalBar.OrNone()?.Value ?? Position.X, VerticalBar.OrNone()?.Value ?? Position.Y);
    }

    internal void ShowOnBars()
    {
        if (VerticalBar.OrNone() is null && HorizontalBar.OrNone() is null)
            return;
        showing = true;
        var (seen, content, position) = (Panel.ClipArea, ContentBounds, Position);
        VerticalBar.OrNone()?.Show(position.Y, content.Height <= 0 ? 1 : seen.Height / content.Height);
        HorizontalBar.OrNone()?.Show(position.X, content.Width <= 0 ? 1 : seen.Width / content.Width);
        showing = false;
    }
}
