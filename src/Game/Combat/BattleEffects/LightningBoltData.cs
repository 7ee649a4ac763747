/*
 * Holds lightning damage and sound settings; MonsterLightningBolt plays its sound sequence too.
 */
namespace Emberway;

public class LightningBoltData
{
    public float damageBase = 50;
    public float damageGrowth = 0.5f;
    public float radiusGrowth;
    public DamageData damageData = new();
    public SoundSequenceType soundSequence;
}
