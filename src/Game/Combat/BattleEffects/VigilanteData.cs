namespace Emberway;

public partial class VigilanteData
{
    public SoundSequenceType soundSequence;
}
