namespace Emberway;

public partial class SoundFXDef
{
    public SoundFXType type;
    public List<string> clipPaths = [];
    public float volume = 1;
    public float pitch = 1;
    public float pitchVariance;
    public float minimumTimeSinceLastPlay;
    public bool disable;
}
