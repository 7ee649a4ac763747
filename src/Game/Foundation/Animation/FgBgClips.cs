namespace Emberway;

/// <summary>The clips behind and in front of the hero, which play together.</summary>
public class FgBgClips
{
    public OrvAnimationClip? bg;
    public OrvAnimationClip? fg;
}
