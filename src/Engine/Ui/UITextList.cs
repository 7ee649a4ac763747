using System.Numerics;

namespace Emberway.Engine;

/// <summary>Paragraphs on one label, scrolled by whole lines: by dragging, with the wheel or with a scroll bar.</summary>
public sealed class UITextList : Component, IUIEvents, IWheelScrolled
{
    readonly System.Text.StringBuilder text = new();
    UILabel? label;
    UIScrollBar? bar;
    float dragged;

    /// <summary>The names of the label's and the scroll bar's objects, for templates; without a name the first label below is used.</summary>
    public string LabelName { get; set; } = "";

    public string Bar { get; set; } = "";

    public UILabel? Label
    {
        get => label.OrNone();
        set => label = value;
    }

    public UIScrollBar? ScrollBar
    {
        get => bar.OrNone();
        set
        {
            if (bar is not null)
                bar.Changed -= Follow;
            bar = value;
            if (value is null)
                return;
            value.List = this;
            value.Changed += Follow;
        }
    }

    protected override void OnEnable()
    {
        label ??= LabelName != "" ? UIFind.Near(Object, LabelName)?.Get<UILabel>() : Object.GetInChildren<UILabel>(true);
        if (bar is null && Bar != "")
            ScrollBar = UIFind.Near(Object, Bar)?.Get<UIScrollBar>();
        Show();
    }

    public void Clear()
    {
        text.Clear();
        Show();
        ScrollTo(0);
    }

    public void Add(string paragraph)
    {
        if (text.Length > 0)
            text.Append('\n');
        text.Append(paragraph);
        Show();
    }

    void Show()
    {
        if (Label is not { } shown)
            return;
        shown.Overflow = UIOverflow.Clamp;
        shown.Text = text.ToString();
        ScrollTo(shown.FirstLine);
    }

    int Hidden => Label is { } shown ? Math.Max(shown.LineCount - shown.ShownLines, 0) : 0;

    void ScrollTo(int line)
    {
        if (Label is not { } shown)
            return;
        shown.FirstLine = Math.Clamp(line, 0, Hidden);
        ScrollBar?.Show(Hidden == 0 ? 0 : (float)shown.FirstLine / Hidden, shown.LineCount == 0 ? 1 : (float)shown.ShownLines / shown.LineCount);
    }

    void Follow(float value)
    {
        if (Label is { } shown)
            shown.FirstLine = (int)MathF.Round(value * Hidden);
    }

    public void OnDragStart() => dragged = 0;

    public void OnDrag(Vector2 delta)
    {
        if (Label is not { Font: { } font } shown)
            return;
        dragged += delta.Y;
        var lines = (int)(dragged / (font.LineHeight + shown.LineSpacing));
        dragged -= lines * (font.LineHeight + shown.LineSpacing);
        if (lines != 0)
            ScrollTo(shown.FirstLine + lines);
    }

    public void Wheel(float amount) => ScrollTo((Label?.FirstLine ?? 0) - Math.Sign(amount));
}
