namespace Emberway;

/// <summary>Owned gear. The player has at most one piece of each definition, and pieces are found by definition id.</summary>
public static partial class PlayerManager
{
    /// <summary>A sword, a tunic and the hero's default hair.</summary>
    public static readonly int[] startingGear = [0, 288, 268];

    static Dictionary<long, GearInstance> _gearInstances = [];

    static void SetGear(GearInstance[] saved)
    {
        _gearInstances = [];
        foreach (var gear in saved)
            Add(gear.Init());
    }

    /// <summary>Adds a piece, unless one of the same definition is owned already. Every piece counts for the gear power, and so for the hero.</summary>
    public static void AddGearInstance(GearInstance gear)
    {
        Add(gear);
        Hero?.RefreshAttributes();
    }

    /// <summary>The piece gets a new id if its own is missing or taken.</summary>
    static void Add(GearInstance gear)
    {
        if (_gearInstances.ContainsKey(gear.gearDefId))
            return;
        if (gear.id <= 0 || _gearInstances.Values.Any(other => other.id == gear.id))
            gear.id = _gearInstances.Values.Select(other => other.id).DefaultIfEmpty().Max() + 1;
        _gearInstances.Add(gear.gearDefId, gear);
    }

    public static GearInstance? GetGearById(long gearDefId) => _gearInstances.GetValueOrDefault(gearDefId);

    /// <summary>The number of pieces in the bags. Hair doesn't take up space.</summary>
    public static int GetGearCount() => _gearInstances.Count - (_gearInstances.ContainsKey(GearDef.HAIR_ID) ? 1 : 0);

    public static List<GearInstance> GetAllGear() => [.. _gearInstances.Values];

    /// <summary>A class that was never played doesn't count: the gear that it started with stays free for the others.</summary>
    public static bool IsGearCurrentlyEquipped(GearInstance gear) =>
        _classInstances.Values.Any(inst => (inst.WasPlayed || inst == CurrentClassInst) && inst.IsGearCurrentlyEquipped(gear));

    /// <summary>Removes a piece from the inventory and unequips it from all classes. The caller saves.</summary>
    public static void DeleteGearInstance(GearInstance gear, string? displayAnimation)
    {
        _gearInstances.Remove(gear.gearDefId);
        foreach (var inst in _classInstances.Values)
            inst.UnequipGearInstance(gear);
        RefreshDisplayData();
        LookChanged(displayAnimation);
    }

    /// <summary>True for the player's last weapon, which can't be removed.</summary>
    public static bool IsLastWeapon(GearInstance gear) => gear.GearDef.type == GearType.Weapon && GetGearInventoryOfType(GearType.Weapon).Count <= 1;

    /// <summary>Removes a piece permanently. Classes that had it equipped get the best remaining piece of its type.</summary>
    public static void GiveUpGear(GearInstance gear, string? displayAnimation)
    {
        var wearers = _classInstances.Values.Where(inst => inst.IsGearCurrentlyEquipped(gear)).ToArray();
        DeleteGearInstance(gear, displayAnimation);
        if (BestGear(gear.GearDef.type) is not { } best)
            return;
        foreach (var wearer in wearers)
            best.Equip(wearer, best.GetEquipSlotType(), 0);
    }

    public static void DeleteAllGearInstances(GearInstance[] pieces)
    {
        foreach (var gear in pieces.Where(gear => !startingGear.Contains(gear.gearDefId)))
            _gearInstances.Remove(gear.gearDefId);
    }

    public static void DEBUG_DeleteAllGear()
    {
        _gearInstances = [];
        foreach (var inst in _classInstances.Values)
            inst.DEBUG_DeleteAllGear();
    }

    // Gear that was unlocked by a new level and that the player hasn't looked at yet.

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

    public static void ClearNewGearDataFlag(int gearDefId) => ClearNewGearDataFlags([gearDefId]);

    public static void ClearNewGearDataFlags(IEnumerable<int> gearDefIds)
    {
        var seen = gearDefIds.Select(GetNewGearData).Where(entry => entry is { isNew: true }).ToList();
        if (seen.Count == 0)
            return;
        seen.ForEach(entry => entry!.isNew = false);
        RecalculateNewGearFlags();
        SavePlayerData(toCloud: false);
    }

    public static void RecalculateNewGearFlags()
    {
        var types = DefManager
            .GetAllGearDefs()
            .Where(def => def.requiredLevel > 1 && GetNewGearData(def.id) is { isNew: true })
            .Select(def => def.type)
            .ToHashSet();
        NewWeapon = types.Contains(GearType.Weapon);
        NewArmor = types.Contains(GearType.Armor);
        NewHelmet = types.Contains(GearType.Helmet);
        NewAccessory = types.Contains(GearType.Accessory);
    }

    /// <summary>Called after a level-up: marks newly available gear and enchantments, and adds new classes.</summary>
    public static void CheckForNewUnlocks()
    {
        CheckForNewClasses();
        if (CurrentClassInst is not { } current)
            return;
        var unlocked = DefManager
            .GetAllGearDefs()
            .FindAll(def => def.enabled && def.requiredLevel > 1 && current.level >= def.requiredLevel && !HasNewGearData(def.id));
        foreach (var def in unlocked)
            AddNewGearData(def.id, true);
        if (unlocked.Count > 0)
            RecalculateNewGearFlags();
        var enchantments = current.abilityInstances.Values.Count(ability => ability.CheckForNewEnchantmentUnlocks());
        if (unlocked.Count > 0 || enchantments > 0)
            SavePlayerData(toCloud: false);
    }

    public static int GearPowerLevel => Math.Max(0, _gearInstances.Count - 1);

    /// <summary>True if the hero would lose a bonus together with that piece. A find that isn't taken yet doesn't count.</summary>
    public static bool LosingLowersPower(GearInstance gear) =>
        GetGearById(gear.gearDefId) == gear && DefManager.globalPlayerDataFile.gearMilestones.Exists(milestone => milestone.requirement == GearPowerLevel);

    public static int AbilityPowerLevel => CurrentClassInst?.abilityInstances.Values.Sum(ability => ability.level) ?? 0;

    /// <summary>The progress of a power level from the last reached milestone to the next one.</summary>
    public static void GetProgressForMilestones(
        GenericMilestone.Type type,
        out List<GenericMilestone> defs,
        out GenericMilestone? current,
        out GenericMilestone? highestOwned,
        out GenericMilestone? previous,
        out int level,
        out float progress,
        out string progressString,
        out bool shouldFlash,
        bool canFlash
    )
    {
        var ofGear = type == GenericMilestone.Type.Gear;
        defs = ofGear ? DefManager.globalPlayerDataFile.gearMilestones : DefManager.globalPlayerDataFile.abilityMilestones;
        var reached = level = ofGear ? GearPowerLevel : AbilityPowerLevel;
        highestOwned = defs.FindLast(milestone => milestone.requirement <= reached);
        var next = defs.FindIndex(milestone => milestone.requirement > reached);
        if (next < 0)
            next = defs.Count - 1;
        current = next < 0 ? null : defs[next];
        previous = next < 1 ? null : defs[next - 1];
        var from = previous?.requirement ?? 0;
        var goal = current?.requirement ?? 0;
        progress =
            goal > from ? Math.Clamp((level - from) / (float)(goal - from), 0, 1)
            : level >= goal ? 1
            : 0;
        shouldFlash = progress == 0 && canFlash;
        progressString = Math.Min(level, goal) + "/" + goal;
    }

    static FavouriteData _favouriteData = new();

    public static ItemDef? GetFavouriteItem() =>
        _favouriteData.GetMostUsedDataForType(UsageType.Items) is { } usage ? DefManager.GetItemDef(usage.defId) : null;

    public static Ability_Def? GetFavouriteAbility() =>
        _favouriteData.GetMostUsedDataForType(UsageType.Abilities) is { } usage ? DefManager.GetAbilityDef(usage.defId) : null;

    public static GearDef? GetFavouriteWeapon() =>
        _favouriteData.GetMostUsedDataForType(UsageType.Weapons) is { } usage ? DefManager.GetGearDef(usage.defId) : null;

    public static void IncreaseUsageCount(UsageType type, int defId, int count) => _favouriteData.AddUsage(type, defId, count);

    /// <summary>Saved together with the profile, because the counts change with every kill.</summary>
    static void SaveFavourites()
    {
        if (!_favouriteData.isDirty)
            return;
        Game.SaveDataFile(Game.GetFavouriteDataFilename(), _favouriteData, encrypted: false, prettyPrint: false, toCloud: false);
        _favouriteData.isDirty = false;
    }
}
