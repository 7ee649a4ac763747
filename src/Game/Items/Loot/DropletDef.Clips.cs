namespace Emberway;

public partial class DropletDef
{
    public OrvAnimationClip? GetIdleClipVariation(string clipName) => idleClipVariations.Find(clip => clip.Name == clipName);
}
