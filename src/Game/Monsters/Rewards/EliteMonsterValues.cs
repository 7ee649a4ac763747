namespace Emberway;

public class EliteMonsterValues
{
    public float spawnChance = 5;
    public int spawnDelayCount;
    public int minLevelToSpawn = 1;
    public float sizeMod = 1.5f;
    public float XP_Multiplier = 1;
    public float Gold_Multiplier = 1;
    public float HP_Multiplier = 1;
    public float ATK_Multiplier = 1;
    public float DEFMDEF_Multiplier = 1;
    public float dodgeChance;
}
