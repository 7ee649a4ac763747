/*
 * Holds the numbers by which WildGrowthWeaponSpecial picks its victims, and its sound.
 */
namespace Emberway;

public class WildGrowthWeaponSpecialData
{
    public int numEnemiesBase = 1;
    public float numEnemiesGrowth = 0.05f;
    public SoundSequenceType soundSequence;
}
