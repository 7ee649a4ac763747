namespace Emberway;

public class UIAnimationKey
{
    public string name = "";
    public UIAnimator uiAnimator;
    public UIAnimationType legacyType;
    public UIOrvAnimClip? animClip;

    /// <summary>Only clips are added to an animator's table.</summary>
    public void AddClip(UIOrvAnimator animator)
    {
        if (uiAnimator == UIAnimator.Clip && animClip is not null)
            animator.AddClip(name, animClip);
    }
}
