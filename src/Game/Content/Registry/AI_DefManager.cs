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

    static readonly Dictionary<DefFileType, AI_DefFile> filesDic = [];

    /// <summary>Reads the files and registers their records.</summary>
    public static void Initialize(IReadOnlyDictionary<string, string> texts)
    {
        filesDic.Clear();
        InitializeType(ref wavesData, DefFileType.WaveDefs, texts);
        InitializeType(ref abilityData, DefFileType.Abilities, texts);
        InitializeType(ref abilityEnchantmentData, DefFileType.AbilityEnchantments, texts);
        InitializeType(ref abilityCostData, DefFileType.AbilityCosts, texts);
        InitializeType(ref relicsData, DefFileType.Relics, texts);
        InitializeType(ref milestoneData, DefFileType.Milestones, texts);
        InitializeType(ref raidRewardData, DefFileType.RaidRewards, texts);
    }

    static void InitializeType<T>(ref T holder, DefFileType type, IReadOnlyDictionary<string, string> texts)
        where T : OrvJSONDefinitionFile<T>
    {
        holder = OrvDefinition.LoadJSONFile<T>(texts) ?? throw new ContentException(DefManager.PathOf(typeof(T).Name), 0, "the file is missing");
        filesDic[type] = new AI_DefFile(type, holder, holder.Validate);
    }

    public static AI_DefFile? GetDefFileForType(DefFileType type) => filesDic.GetValueOrDefault(type);

    [StaticReset]
    public static void Reset()
    {
        filesDic.Clear();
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
