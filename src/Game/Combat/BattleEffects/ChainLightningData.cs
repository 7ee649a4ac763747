namespace Emberway;

public class ChainLightningData
{
    public float damageBase = 5;
    public float damageGrowth = 1;
    public DamageData damageData = new();
    public SoundSequenceType soundSequence;
}
