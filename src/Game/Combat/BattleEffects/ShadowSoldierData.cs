namespace Emberway;

public partial class ShadowSoldierData
{
    public float damageBase;
    public float damageGrowth;
    public DamageData damageData = new();
    public SoundSequenceType soundSequence;
}
