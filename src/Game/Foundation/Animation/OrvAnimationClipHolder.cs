namespace Emberway;

/// <summary>A whole set of clips in the order its owner expects.</summary>
public class OrvAnimationClipHolder : OrvData
{
    public OrvAnimationClip[] clips = [];
}
