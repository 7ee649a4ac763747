namespace Emberway;

public class BladeArmorData
{
    public float duration;
    public int bladeCount;
    public float damageBase;
    public float damageGrowth;
    public DamageData damageData = new();
    public SoundSequenceType soundSequence;
}
