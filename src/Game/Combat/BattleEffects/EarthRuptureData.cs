namespace Emberway;

public class EarthRuptureData
{
    public float damageBase = 15;
    public float damageGrowth = 1;
    public float radiusGrowth = 0.05f;
    public Vector2 damagePositionOffset;
    public DamageData damageData = new();
    public SoundSequenceType soundSequence;
}
