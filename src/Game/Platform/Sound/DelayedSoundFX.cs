namespace Emberway;

public class DelayedSoundFX
{
    public SoundFXType sound;
    public float delay;

    public DelayedSoundFX() { }

    public DelayedSoundFX(SoundFXType sound, float delay) => (this.sound, this.delay) = (sound, delay);
}
