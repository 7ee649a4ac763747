namespace Emberway;

public partial class EdgeOfDawnData
{
    public float damageBase;
    public float damageGrowth;
    public DamageData damageData = new();
    public SoundSequenceType soundSequence;
}
