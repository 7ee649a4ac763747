namespace Emberway;

/// <summary>What stands behind and before the hero, moving as one.</summary>
public class FgBgClips
{
    public OrvAnimationClip? bg;
    public OrvAnimationClip? fg;
}
