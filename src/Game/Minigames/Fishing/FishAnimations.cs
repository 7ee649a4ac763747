namespace Emberway;

public class FishAnimations
{
    public OrvAnimationClip? coasting;
    public OrvAnimationClip? wander;
    public OrvAnimationClip? fighting;
}
