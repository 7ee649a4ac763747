namespace Emberway;

public class EarthSpikeData
{
    public float damageBase = 15;
    public float damageGrowth = 1;
    public float radiusGrowth = 0.05f;
    public DamageData damageData = new();
    public SoundSequenceType soundSequence;
}
