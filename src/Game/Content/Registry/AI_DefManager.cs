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

    // Imported tables wait here until they are turned into definitions. The game itself reads none of them.
    public static TempAreas tempAreaData = new();
    public static TempMonsterDatas tempMonsterDatas = new();
    public static TempSkillTreeDefs tempSkillTreeDefs = new();
    public static TempRaids tempRaidData = new();
    public static TempFloors tempRaidFloorData = new();

    static readonly Dictionary<DefFileType, AI_DefFile> filesDic = [];

    /// <summary>Reads the files and registers their records.</summary>
    /// <param name="folderPath">Where the content tools save changed files.</param>
    public static void Initialize(IReadOnlyDictionary<string, string> texts, string folderPath)
    {
        filesDic.Clear();
        InitializeType(ref wavesData, DefFileType.WaveDefs, texts, folderPath);
        InitializeType(ref abilityData, DefFileType.Abilities, texts, folderPath);
        InitializeType(ref abilityEnchantmentData, DefFileType.AbilityEnchantments, texts, folderPath);
        InitializeType(ref abilityCostData, DefFileType.AbilityCosts, texts, folderPath);
        InitializeType(ref relicsData, DefFileType.Relics, texts, folderPath);
        InitializeType(ref milestoneData, DefFileType.Milestones, texts, folderPath);
        InitializeType(ref raidRewardData, DefFileType.RaidRewards, texts, folderPath);
    }

    static void InitializeType<T>(ref T holder, DefFileType type, IReadOnlyDictionary<string, string> texts, string folderPath)
        where T : OrvJSONDefinitionFile<T>
    {
        holder = OrvDefinition.LoadJSONFile<T>(texts) ?? throw new ContentException(DefManager.PathOf(typeof(T).Name), 0, "the file is missing");
        filesDic[type] = new AI_DefFile(typeof(T), type, holder, holder.Validate, data => OrvDefinition.SaveJSONData(data, folderPath, typeof(T).Name));
    }

    /// <summary>Registers an imported table. It needs no check, since its definitions are checked.</summary>
    public static void InitializeSpecialType<T>(T holder, DefFileType type, Action<object> saveFunc)
        where T : class => filesDic[type] = new AI_DefFile(typeof(T), type, holder, () => new OrvDataValidationResults([]), saveFunc);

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
        tempAreaData = new();
        tempMonsterDatas = new();
        tempSkillTreeDefs = new();
        tempRaidData = new();
        tempRaidFloorData = new();
    }
}
