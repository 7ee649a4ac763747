namespace Emberway;

public class SoundKeyFrame : CutSceneKeyFrame
{
    public SoundFXType sound;
    public float pitchOffset;
    public float pitchDelta;
}
