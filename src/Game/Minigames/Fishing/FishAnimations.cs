namespace Emberway;

/// <summary>The clips of a fish's shadow, for one size.</summary>
public class FishAnimations
{
    public const string ANIM_COAST = "coast";
    public const string ANIM_WANDER = "wander";
    public const string ANIM_FIGHT = "fight";

    public OrvAnimationClip? coasting;
    public OrvAnimationClip? wander;
    public OrvAnimationClip? fighting;

    public void AssignAnimations(OrvAnimator animator)
    {
        animator.ClearClips();
        animator.AddClipsIfNotNull([ANIM_COAST, ANIM_WANDER, ANIM_FIGHT], [coasting, wander, fighting]);
    }
}
