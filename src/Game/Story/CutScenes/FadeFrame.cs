namespace Emberway;

public class FadeFrame : CutSceneKeyFrame
{
    public float endAlpha;
    public Curve? curve;
}
