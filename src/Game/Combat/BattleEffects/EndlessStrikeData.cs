namespace Emberway;

public class EndlessStrikeData
{
    public float duration;
    public float damageInterval;
    public DamageData damageData = new();
    public SoundSequenceType soundSequence;
}
