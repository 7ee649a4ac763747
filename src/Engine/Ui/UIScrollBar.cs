using System.Numerics;

namespace Emberway.Engine;

/// <summary>
/// Shows and changes the position of a scroll view. Its parts are found by name: "List_FG" is the handle and "List_BG" the track of the bar "List".
/// Both are hidden while all content fits into the window.
/// </summary>
public sealed class UIScrollBar : UISlider, IWheelScrolled
{
    const int ShortestHandle = 6;

    UIWidget? background;
    float handle = 1;

    public UIScrollBar() => (Vertical, Invert) = (true, true);

    /// <summary>The list or text that the bar scrolls.</summary>
    internal IWheelScrolled? List { get; set; }

    public UIWidget? Background
    {
        get => background.OrNone();
        set => background = value;
    }

    /// <summary>The fraction of the content that is visible at once, 0 to 1.</summary>
    public float BarSize
    {
        get => handle;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (handle == value)
                return;
            handle = value;
            PlaceParts();
        }
    }

    /// <summary>The alpha of both parts.</summary>
    public float Alpha
    {
        get => Background?.Alpha ?? Foreground?.Alpha ?? 1;
        set
        {
            if (Background is { } track)
                track.Alpha = value;
            if (Foreground is { } bar)
                bar.Alpha = value;
        }
    }

    protected override UIWidget? Track => Background ?? base.Track;

    protected override void OnEnable()
    {
        if (ForegroundName == "")
            ForegroundName = Name + "_FG";
        background ??= UIFind.Near(Object, Name + "_BG")?.Get<UIWidget>();
        Listen(background?.Object);
        base.OnEnable();
    }

    /// <summary>Updates the bar with the scroll view's position and visible fraction.</summary>
    internal void Show(float value, float size)
    {
        BarSize = size;
        Value = value;
    }

    public void Wheel(float amount) => List?.Wheel(amount);

    float Length =>
        Track is { } track
            ? Vertical
                ? track.Height
                : track.Width
            : 0;

    float HandleLength => MathF.Min(Length, MathF.Max(ShortestHandle, MathF.Round(Length * BarSize)));

    protected override void PlaceParts()
    {
        if (Foreground is not { } bar || Track is not { } track)
            return;
        bar.Enabled = track.Enabled = BarSize < 1;
        var area = track.LocalArea;
        var middle = HandleLength / 2 + (Length - HandleLength) * (Invert ? 1 - Value : Value);
        bar.Pivot = UIPivot.Center;
        bar.SetSize(Vertical ? bar.Width : (int)HandleLength, Vertical ? (int)HandleLength : bar.Height);
        bar.Transform.Position = track.Transform.TransformPoint(
            new Vector3(Vertical ? area.Center.X : area.X + middle, Vertical ? area.Y + middle : area.Center.Y, 0)
        );
    }

    public override void OnPress(bool pressed)
    {
        if (pressed && UIPointer.Pressed != Foreground?.Object)
            base.OnPress(true);
    }

    /// <summary>The handle stays under the finger.</summary>
    public override void OnDrag(Vector2 delta)
    {
        var room = Length - HandleLength;
        if (room > 0)
            Value += (Vertical ? delta.Y : delta.X) / room * (Invert ? -1 : 1);
    }
}
