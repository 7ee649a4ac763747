namespace Emberway;

public partial class StaticShockData
{
    public float damageBase;
    public float damageGrowth;
    public float radiusGrowth;
    public DamageData damageData = new();
    public SoundSequenceType soundSequence;
}
