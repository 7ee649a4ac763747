namespace Emberway;

public class StaticShockData
{
    public float damageBase;
    public float damageGrowth;
    public float radiusGrowth;
    public DamageData damageData = new();
    public SoundSequenceType soundSequence;
}
