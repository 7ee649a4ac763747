namespace Emberway;

public class ShakeFrame : CutSceneKeyFrame
{
    public float magnitude;
    public float frequency = 1;
    public Curve? magnitudeCurve;
    public Curve? frequencyCurve;
}
