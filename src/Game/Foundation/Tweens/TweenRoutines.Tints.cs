namespace Emberway.Utils;

/// <summary>Tweens for colours, which use the controller's time.</summary>
public static partial class TweenRoutines
{
    public static IEnumerator Tint(UIWidget widget, Color startColor, Color endColor, float time, Curve? animCurve = null, float startDelay = 0)
    {
        widget.Color = startColor;
        if (startDelay > 0)
            yield return Wait(startDelay);
        foreach (var step in ControllerSteps(time, animCurve))
        {
            if (!widget.Exists())
                yield break;
            widget.Color = Blend(startColor, endColor, step.Progress);
            yield return null;
        }
    }

    public static IEnumerator Tint(SpriteRenderer sprite, Color startColor, Color endColor, float time, Curve? animCurve = null, float startDelay = 0)
    {
        sprite.Color = startColor;
        if (startDelay > 0)
            yield return Wait(startDelay);
        foreach (var step in ControllerSteps(time, animCurve))
        {
            if (!sprite.Exists())
                yield break;
            sprite.Color = Blend(startColor, endColor, step.Progress);
            yield return null;
        }
    }

    /// <summary>Adds a colour to the sprite; runs on the controller. The last colour stays, so use a curve that ends at 0.</summary>
    public static void FlashRenderer(PaletteRenderer renderer, Color from, Color to, float time, Curve? curve = null) =>
        Game.StartCR(FlashRendererCR(renderer, from, to, time, curve));

    static IEnumerator FlashRendererCR(PaletteRenderer renderer, Color from, Color to, float time, Curve? curve)
    {
        foreach (var step in ControllerSteps(time, curve))
        {
            renderer.ApplyColorOffset(Blend(from, to, step.Progress).ToVector());
            yield return null;
        }
    }

    /// <summary>Highlights a text that has just changed: it turns white for a moment and pops.</summary>
    public static void FlashNPopText(OrvLabel label, float swapTime = 0.2f, float popTime = 0.1f)
    {
        label.StyleSwap(swapTime, label.newStyle with { color = UILabelColorType.White, stroke = UILabelStrokeType.White });
        Pop(label.Transform, popTime);
    }
}
