namespace Emberway;

public class SoundSequenceDef
{
    public SoundSequenceType type;
    public List<DelayedSoundFX> soundList = [];
}
