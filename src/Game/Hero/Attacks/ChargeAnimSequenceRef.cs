namespace Emberway;

public partial class ChargeAnimSequenceRef
{
    public OrvAnimationClip? introFG;
    public OrvAnimationClip? introBG;
    public OrvAnimationClip? loopFG;
    public OrvAnimationClip? loopBG;
}
