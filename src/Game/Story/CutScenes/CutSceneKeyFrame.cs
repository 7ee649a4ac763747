namespace Emberway;

public class CutSceneKeyFrame
{
    public int id;
    public float timeStamp;
    public int act;
    public int onDefId;
    public CutsceneKeyFrameType keyFrameType;
    public float duration;
    public float speedFactor = 1;
}
