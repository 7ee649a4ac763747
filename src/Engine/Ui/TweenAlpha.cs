namespace Emberway.Engine;

/// <summary>Fades the widget or the panel on the same object.</summary>
public sealed class TweenAlpha : UITween
{
    public float From { get; set; }

    public float To { get; set; } = 1;

    protected override void Apply(float way)
    {
        var alpha = Math.Clamp(From + (To - From) * way, 0, 1);
        if (Object.Get<UIWidget>() is { } widget)
            widget.Alpha = alpha;
        else if (Object.Get<UIPanel>() is { } panel)
            panel.Alpha = alpha;
    }
}
