using Emberway.Utils;

namespace Emberway;

/// <summary>The figure trembles; a camera rig shakes the whole screen.</summary>
public class ShakeFrame() : CutSceneKeyFrame(CutsceneKeyFrameType.Shake)
{
    public float magnitude;

    /// <summary>Radians a second.</summary>
    public float frequency = 1;
    public Curve? magnitudeCurve;
    public Curve? frequencyCurve;

    public override void PerformAction(CutSceneComponentCache? cache)
    {
        if (cache?.Trembling is { Length: > 0 } parts)
            Game.StartRunCR(TweenRoutines.Shake(parts, magnitude, frequency, duration, magnitudeCurve, frequencyCurve));
    }
}
