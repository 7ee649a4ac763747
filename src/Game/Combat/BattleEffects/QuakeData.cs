namespace Emberway;

public partial class QuakeData
{
    public int numRupturesBase;
    public float numRupturesGrowth;
    public SoundSequenceType soundSequence;
}
