/*
 * Brings a figure's opacity to endAlpha, gradually in PerformAction or immediately in ForceEnd.
 * Both look for an interface sprite first and use the renderer only when there is none; a figure
 * with neither is left alone.
 */
namespace Emberway;

/// <summary>Fades the figure in or out.</summary>
public class FadeFrame() : CutSceneKeyFrame(CutsceneKeyFrameType.Fade)
{
    public float endAlpha;
    public Curve? curve;

    public override float EndTime() => timeStamp + duration;

    /// <summary>
    /// An endAlpha of 1.5 becomes 1, and a duration of -2 becomes 0, which makes PerformAction set
    /// the end value without a tween.
    /// </summary>
    public override void Validate() => (duration, endAlpha) = (Math.Max(duration, 0), Math.Clamp(endAlpha, 0, 1));

    public override void PerformAction(CutSceneComponentCache? cache)
    {
        if (duration <= 0)
            ForceEnd(cache);
        else if (cache?.uiSprite is { } sprite)
            Game.StartRunCR(Utils.TweenRoutines.Fade(sprite, sprite.Alpha, endAlpha, duration, curve));
        else if (cache?.renderer is { } renderer)
            Game.StartRunCR(Utils.TweenRoutines.Fade(renderer, renderer.Color.A, endAlpha, duration, curve));
    }

    public override void ForceEnd(CutSceneComponentCache? cache)
    {
        if (cache?.uiSprite is { } sprite)
            sprite.Alpha = endAlpha;
        else if (cache?.renderer is { } renderer)
            renderer.Color = renderer.Color.WithAlpha(endAlpha);
    }
}
