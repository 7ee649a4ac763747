namespace Emberway;

/// <summary>What stands behind and before the hero, moving as one.</summary>
public partial class FgBgClips
{
    public OrvAnimationClip? bg;
    public OrvAnimationClip? fg;
}
