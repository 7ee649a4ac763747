namespace Emberway;

public class BrillianceMantleData
{
    public int apGainPercent;
    public float damageBase;
    public float damageGrowth;
    public float radiusGrowth;
    public DamageData damageData = new();
    public SoundSequenceType soundSequence;
}
