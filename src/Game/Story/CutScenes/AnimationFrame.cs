namespace Emberway;

public class AnimationFrame : CutSceneKeyFrame
{
    public string animName = "";
    public bool loop;
    public bool useLegacyAnimation;
    public UIAnimationType legacyType;
    public bool loopUntilEnd;
    public float loopDuration;
}
