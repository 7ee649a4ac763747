namespace Emberway;

public partial class GenEffectRandomClips
{
    public List<OrvAnimationClip> randomClips = [];
}
