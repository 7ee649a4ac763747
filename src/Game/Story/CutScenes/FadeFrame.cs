namespace Emberway;

public partial class FadeFrame : CutSceneKeyFrame
{
    public float endAlpha;
    public Curve? curve;
}
