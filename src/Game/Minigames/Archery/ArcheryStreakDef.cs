namespace Emberway;

public class ArcheryStreakDef
{
    public int streakCount;
    public int spawnCount;
    public ArcheryTargetRarity rarity;
    public int specificId = -1;
    public int row;
    public bool randomRow;
}
