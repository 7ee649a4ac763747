/*
 * Holds the damage, growth and sound settings that GrandFinaleEnemyEffect reads.
 */
namespace Emberway;

public class GrandFinaleEnemyEffectData
{
    public float damageBase;
    public float damageGrowth;
    public DamageData damageData = new();
    public SoundSequenceType soundSequence;
}
