namespace Emberway;

/// <summary>Definition files that are read as a whole.</summary>
public static class AI_DefManager
{
    public static WavesDataFile wavesData = null!;
    public static AbilityDefsFile abilityData = null!;
    public static AbilityEnchantmentsFile abilityEnchantmentData = null!;
    public static AbilityCostsFile abilityCostData = null!;
    public static RelicsDataFile relicsData = null!;
    public static StarMilestonesData milestoneData = null!;
    public static RaidRewardData raidRewardData = null!;
    public static GearDefDataFile gearDefDataFile = null!;
    public static CharacterLevelDefs charLevelDataFile = null!;

    [StaticReset]
    public static void Reset()
    {
        wavesData = null!;
        abilityData = null!;
        abilityEnchantmentData = null!;
        abilityCostData = null!;
        relicsData = null!;
        milestoneData = null!;
        raidRewardData = null!;
        gearDefDataFile = null!;
        charLevelDataFile = null!;
    }
}
