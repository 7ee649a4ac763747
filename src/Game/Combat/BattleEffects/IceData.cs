/*
 * Holds the settings of Ice, which uses largeRadius as the minimum radius of its hit.
 */
namespace Emberway;

public class IceData
{
    public float damageBase = 25;
    public float damageGrowth = 5;
    public float smallRadius = 1;
    public float mediumRadius = 1;
    public float largeRadius = 1;
    public DamageData damageData = new();
    public SoundSequenceType soundSequence;
}
