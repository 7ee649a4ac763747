namespace Emberway;

/// <summary>Owned gear: one piece a definition, and found by it.</summary>
public static partial class PlayerManager
{
    /// <summary>A sword, a tunic and his own hair.</summary>
    public static readonly int[] startingGear = [0, 288, 268];

    static Dictionary<long, GearInstance> _gearInstances = [];

    static void SetGear(GearInstance[] saved)
    {
        _gearInstances = [];
        foreach (var gear in saved)
            AddGearInstance(gear.Init());
    }

    /// <summary>A second piece of a definition is not taken. New pieces get a number of their own.</summary>
    public static void AddGearInstance(GearInstance gear)
    {
        if (_gearInstances.ContainsKey(gear.gearDefId))
            return;
        if (gear.id <= 0 || _gearInstances.Values.Any(other => other.id == gear.id))
            gear.id = _gearInstances.Values.Select(other => other.id).DefaultIfEmpty().Max() + 1;
        _gearInstances.Add(gear.gearDefId, gear);
    }

    public static GearInstance? GetGearById(long gearDefId) => _gearInstances.GetValueOrDefault(gearDefId);

    /// <summary>Hair takes no room in the bags.</summary>
    public static int GetGearCount() => _gearInstances.Count - (_gearInstances.ContainsKey(GearDef.HAIR_ID) ? 1 : 0);

    public static List<GearInstance> GetAllGear() => [.. _gearInstances.Values];

    public static bool IsGearCurrentlyEquipped(GearInstance gear) => _classInstances.Values.Any(inst => inst.IsGearCurrentlyEquipped(gear));

    /// <summary>Takes a piece from the inventory and off every class that wears it. Saving is the caller's.</summary>
    public static void DeleteGearInstance(GearInstance gear, string? displayAnimation)
    {
        _gearInstances.Remove(gear.gearDefId);
        foreach (var inst in _classInstances.Values)
            inst.UnequipGearInstance(gear);
        RefreshDisplayData();
        LookChanged(displayAnimation);
    }

    /// <summary>Nobody may be left without any.</summary>
    public static bool IsLastWeapon(GearInstance gear) => gear.GearDef.type == GearType.Weapon && GetGearInventoryOfType(GearType.Weapon).Count <= 1;

    /// <summary>Takes a piece away for good. Whoever wore it puts on the best of its kind that is left.</summary>
    public static void GiveUpGear(GearInstance gear, string? displayAnimation)
    {
        var wearers = _classInstances.Values.Where(inst => inst.IsGearCurrentlyEquipped(gear)).ToArray();
        DeleteGearInstance(gear, displayAnimation);
        if (_gearInstances.Values.Where(other => other.GearDef.type == gear.GearDef.type).MaxBy(other => other.GearDef.atk + other.GearDef.matk + other.GearDef.def) is not { } best)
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
}
