namespace Emberway;

public class QuakeData
{
    public int numRupturesBase;
    public float numRupturesGrowth;
    public SoundSequenceType soundSequence;
}
