namespace Emberway;

public class GenEffectDirectionalClips
{
    public OrvAnimationClip? top;
    public OrvAnimationClip? topRight;
    public OrvAnimationClip? right;
    public OrvAnimationClip? bottomRight;
    public OrvAnimationClip? bottom;
    public OrvAnimationClip? bottomLeft;
    public OrvAnimationClip? left;
    public OrvAnimationClip? topLeft;
}
