namespace Emberway;

public partial class NightmaresEmbraceData
{
    public SoundSequenceType soundSequence;
}
