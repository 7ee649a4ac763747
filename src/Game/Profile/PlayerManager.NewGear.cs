namespace Emberway;

/// <summary>Which gear a new level has unlocked and the player hasn't looked at yet.</summary>
public static partial class PlayerManager
{
    static Dictionary<int, NewGearData> _newGearData = [];

    public static bool NewWeapon { get; private set; }

    public static bool NewArmor { get; private set; }

    public static bool NewHelmet { get; private set; }

    public static bool NewAccessory { get; private set; }

    public static void SetNewGearData(NewGearData[]? saved)
    {
        _newGearData = [];
        Fill(_newGearData, saved ?? [], entry => entry.gearDefId);
        RecalculateNewGearFlags();
    }

    public static bool HasNewGearData(int gearDefId) => _newGearData.ContainsKey(gearDefId);

    public static NewGearData? GetNewGearData(int gearDefId) => _newGearData.GetValueOrDefault(gearDefId);

    public static void AddNewGearData(int gearDefId, bool isNew) => _newGearData.TryAdd(gearDefId, new NewGearData { gearDefId = gearDefId, isNew = isNew });

    public static void ClearNewGearDataFlag(int gearDefId)
    {
        if (GetNewGearData(gearDefId) is not { isNew: true } entry)
            return;
        entry.isNew = false;
        RecalculateNewGearFlags();
        SavePlayerData(false);
    }

    public static void RecalculateNewGearFlags()
    {
        var types = DefManager.GetAllGearDefs().Where(def => def.requiredLevel > 1 && GetNewGearData(def.id) is { isNew: true }).Select(def => def.type).ToHashSet();
        NewWeapon = types.Contains(GearType.Weapon);
        NewArmor = types.Contains(GearType.Armor);
        NewHelmet = types.Contains(GearType.Helmet);
        NewAccessory = types.Contains(GearType.Accessory);
    }

    /// <summary>After a level-up: marks gear and enchantments that can now be had, and lets classes join.</summary>
    public static void CheckForNewUnlocks()
    {
        CheckForNewClasses();
        if (CurrentClassInst is not { } current)
            return;
        var unlocked = DefManager.GetAllGearDefs().FindAll(def => def.enabled && def.requiredLevel > 1 && current.level >= def.requiredLevel && !HasNewGearData(def.id));
        foreach (var def in unlocked)
            AddNewGearData(def.id, true);
        if (unlocked.Count > 0)
            RecalculateNewGearFlags();
        var enchantments = current.abilityInstances.Values.Count(ability => ability.CheckForNewEnchantmentUnlocks());
        if (unlocked.Count > 0 || enchantments > 0)
            SavePlayerData(false);
    }
}
