namespace Emberway;

public class ShockData
{
    public float damageBase = 25;
    public float damageGrowth = 5;
    public float radiusGrowth;
    public DamageData damageData = new();
    public SoundSequenceType soundSequence;
}
