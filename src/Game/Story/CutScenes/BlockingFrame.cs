namespace Emberway;

public class BlockingFrame : CutSceneKeyFrame
{
    public Vector3 startPoint;
    public Vector3 endPoint;
    public Vector3 controlPoint;
    public bool asBezier;
    public Curve? curve;
    public BlockingType blockingType;
    public float speed = 1;
}
