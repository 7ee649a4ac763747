using Emberway.Utils;

namespace Emberway;

/// <summary>Shakes the figure, or the whole screen when the figure is a camera rig.</summary>
public class ShakeFrame() : CutSceneKeyFrame(CutsceneKeyFrameType.Shake)
{
    public float magnitude;

    /// <summary>Radians per second.</summary>
    public float frequency = 1;
    public Curve? magnitudeCurve;
    public Curve? frequencyCurve;

    public override void PerformAction(CutSceneComponentCache? cache)
    {
        if (cache?.Trembling is { Length: > 0 } parts)
            Game.StartRunCR(TweenRoutines.Shake(parts, magnitude, frequency, duration, magnitudeCurve, frequencyCurve));
    }
}
