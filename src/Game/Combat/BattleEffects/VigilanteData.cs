namespace Emberway;

public class VigilanteData
{
    public SoundSequenceType soundSequence;
}
