namespace Emberway;

public partial class UIAnimationKey
{
    public string name = "";
    public UIAnimator uiAnimator;
    public UIAnimationType legacyType;
    public UIOrvAnimClip? animClip;
}
