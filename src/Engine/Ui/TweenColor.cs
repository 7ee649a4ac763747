namespace Emberway.Engine;

/// <summary>Tints the widget on the same object without changing its alpha.</summary>
public sealed class TweenColor : UITween
{
    public Color From { get; set; } = Color.White;

    public Color To { get; set; } = Color.White;

    protected override void Apply(float way)
    {
        if (Object.Get<UIWidget>() is { } widget)
            widget.Color = Color.Lerp(From, To, way).WithAlpha(widget.Alpha);
    }
}
