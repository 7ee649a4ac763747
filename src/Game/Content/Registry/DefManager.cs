using System.Reflection;

namespace Emberway;

/// <summary>
/// The registry of all content: read once at the start, then looked up by id. An error in the content stops the start with the file, the line and the
/// reason.
/// </summary>
public static partial class DefManager
{
    public const int GEAR_PERK_TYPE_NONE = -1;
    public const int GEAR_PERK_TYPE_RANDOM_SAME_RARITY_OR_LOWER = -2;
    public const int GEAR_PERK_TYPE_RANDOM_MAGICAL = -3;
    public const int GEAR_PERK_TYPE_RANDOM_RARE = -4;
    public const int GEAR_PERK_TYPE_RANDOM_MYTHICAL = -5;
    public const int GEAR_PERK_TYPE_RANDOM_LEGENDARY = -6;
    public const float GEAR_PERK_INVALID_XP = 1000;

    const string Folder = "defs";

    static bool loadedDefs;

    /// <summary>The path of a definition file, for error messages.</summary>
    public static string PathOf(string name) => $"{Folder}/{name}.json";

    /// <summary>Reads all definitions. Without force, definitions that are already loaded stay.</summary>
    public static void LoadAllDefs(bool forceLoad)
    {
        if (Game.defsByFilename is null || forceLoad)
            Game.defsByFilename = Resources.Names(Folder).ToDictionary(name => name, name => Resources.ReadText(PathOf(name)) ?? "");
        if (!forceLoad && loadedDefs)
            return;
        loadedDefs = true;
        foreach (var (name, load) in steps)
            BenchIt.Time("Def." + name, load);
    }

    /// <summary>Loads a file by name; null when it is missing or empty.</summary>
    public static T? LoadDataFile<T>(string filename)
        where T : class
    {
        var text = Game.defsByFilename?.GetValueOrDefault(filename);
        Log.Debug($"LoadDataFile() ==> {filename}");
        return string.IsNullOrEmpty(text) ? null : Json.ReadContent<T>(text, PathOf(filename));
    }

    /// <summary>Loads a file that the game can't start without.</summary>
    static T Need<T>(string filename)
        where T : class => LoadDataFile<T>(filename) ?? throw new ContentException(PathOf(filename), 0, "the file is missing or empty");

    /// <summary>Clears everything, so that the game can start again in the same process.</summary>
    [StaticReset]
    public static void Reset()
    {
        foreach (var field in typeof(DefManager).GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
        {
            if (!field.IsInitOnly && !field.IsLiteral)
                field.SetValue(
                    null,
                    field.FieldType.IsAssignableTo(typeof(ICollection)) && !field.FieldType.IsArray ? Activator.CreateInstance(field.FieldType) : null
                );
        }
        _monsterXpRewardConfig = new MonsterXpRewardConfig();
        positiveStatusEffectTypes.Clear();
        negativeStatusEffectTypes.Clear();
    }

    // Values that depend on the place or the date.

    /// <summary>
    /// The settings of the fire in an area. Areas without their own settings share one record, which then has the id of the last area asked for.
    /// </summary>
    public static EmberprintSettingsDef GetEmberprintSettings(int areaId)
    {
        if (Array.Find(globalPlayerDataFile.emberprintSettings, settings => (int)settings.areaId == areaId) is { } own)
            return own;
        var shared = globalPlayerDataFile.fallbackEmberprintSettings;
        shared.areaId = (Areas)areaId;
        return shared;
    }

    /// <summary>The event whose time span includes now; otherwise the first event without an end.</summary>
    public static ChestDistanceEventDef? GetCurrentChestEventDef()
    {
        var now = ServerManager.CurrentDateTime;
        var events = _chestDataFile.chestEventDefs;
        return Array.Find(events, dated => !dated.isDefault && dated.startTime.ToDateTime <= now && now <= dated.endTime.ToDateTime)
            ?? Array.Find(events, always => always.isDefault);
    }
}
