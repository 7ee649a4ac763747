namespace Emberway;

public partial class SwitchClips
{
    public OrvAnimationClip? activeClip;
    public OrvAnimationClip? disabledClip;
    public OrvAnimationClip? pressCorrectClip;
    public OrvAnimationClip? pressWrongClip;
}
