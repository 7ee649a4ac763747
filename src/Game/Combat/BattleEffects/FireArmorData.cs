namespace Emberway;

public class FireArmorData
{
    public float duration;
    public int hitCount = 3;
    public int fireCount = 5;
    public int paletteVariation;
    public DamageData damageData = new();
    public SoundSequenceType soundSequence;
}
