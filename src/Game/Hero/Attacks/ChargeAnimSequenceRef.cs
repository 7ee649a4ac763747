namespace Emberway;

public class ChargeAnimSequenceRef
{
    public OrvAnimationClip? introFG;
    public OrvAnimationClip? introBG;
    public OrvAnimationClip? loopFG;
    public OrvAnimationClip? loopBG;
}
