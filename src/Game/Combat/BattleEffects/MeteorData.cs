/*
 * Holds the damage and sound settings that Meteor reads.
 */
namespace Emberway;

public class MeteorData
{
    public float damageBase = 100;
    public float damageGrowth = 1.5f;
    public DamageData damageData = new();
    public SoundSequenceType soundSequence;
}
