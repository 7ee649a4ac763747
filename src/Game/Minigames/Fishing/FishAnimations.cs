namespace Emberway;

public partial class FishAnimations
{
    public OrvAnimationClip? coasting;
    public OrvAnimationClip? wander;
    public OrvAnimationClip? fighting;
}
