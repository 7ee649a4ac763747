namespace Emberway;

public partial class SuperAnimationRefs
{
    public OrvAnimationClip? intro;
    public OrvAnimationClip? idle;
    public OrvAnimationClip? run;
    public OrvAnimationClip? laneSwapLeft;
    public OrvAnimationClip? laneSwapRight;
    public OrvAnimationClip? attack;
    public OrvAnimationClip? attack2;
    public OrvAnimationClip? outro;
    public OrvAnimationClip? dodge;
    public OrvAnimationClip? superActivated;
    public List<SuperAnimationEffect> introEffects = [];
    public List<SuperAnimationEffect> loopingEffects = [];
    public List<SuperAnimationEffect> outroEffects = [];
}
