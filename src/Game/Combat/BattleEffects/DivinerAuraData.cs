namespace Emberway;

public class DivinerAuraData
{
    public float damageRateSeconds;
    public float damageBase;
    public float damageGrowth;
    public DamageData damageData = new();
    public SoundSequenceType soundSequence;
}
