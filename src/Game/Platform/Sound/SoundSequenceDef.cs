namespace Emberway;

public partial class SoundSequenceDef
{
    public SoundSequenceType type;
    public List<DelayedSoundFX> soundList = [];
}
