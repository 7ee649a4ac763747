namespace Emberway;

public class TintFrame : CutSceneKeyFrame
{
    public Color tint = Color.White;
    public Curve? curve;
    public bool flashInstead;
}
