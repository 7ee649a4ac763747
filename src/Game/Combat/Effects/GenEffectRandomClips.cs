namespace Emberway;

public class GenEffectRandomClips
{
    public List<OrvAnimationClip> randomClips = [];
}
