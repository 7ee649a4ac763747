namespace Emberway;

public class SolarFlareData
{
    public float explosionTimer;
    public Vector2 knockback;
    public float pauseDuration;
    public float damageBase;
    public float damageGrowth;
    public DamageData damageData = new();
    public SoundSequenceType soundSequence;
}
