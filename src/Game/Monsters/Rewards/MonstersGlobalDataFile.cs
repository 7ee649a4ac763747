namespace Emberway;

public class MonstersGlobalDataFile : BaseDataFile
{
    public EliteMonsterValues eliteValues = new();
    public MonsterTierValues[] tierValues = [];
    public MonsterGoldRewardConfig goldRewardConfig = new();
    public MonsterXpRewardConfig xpRewardConfig = new();
    public MonsterLevelModifiers[] positiveLevelModifiers = [];
    public MonsterLevelModifiers[] negativeLevelModifiers = [];
}
