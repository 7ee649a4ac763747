namespace Emberway;

/// <summary>A set of clips in the order that its owner expects.</summary>
public class OrvAnimationClipHolder : OrvData
{
    public OrvAnimationClip[] clips = [];
}
