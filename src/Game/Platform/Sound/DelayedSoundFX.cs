namespace Emberway;

public partial class DelayedSoundFX
{
    public SoundFXType sound;
    public float delay;
}
