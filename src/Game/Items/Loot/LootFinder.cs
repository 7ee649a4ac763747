namespace Emberway;

/// <summary>Selects loot when only its rarity is known.</summary>
public static class LootFinder
{
    /// <summary>
    /// A piece of gear that the player doesn't own yet. The rarity determines how far it may be above the player's level; it is chosen from the best
    /// few that fit. Null when the player owns all of them.
    /// </summary>
    public static GearInstance? FindGear(Rarity rarity)
    {
        var values = DefManager.GetGlobalGearValues();
        var offset = values.gearLevelOffsets.ElementAtOrDefault(Utils.Array.Weights([.. values.gearLevelOffsets.Select(entry => entry.chance)]))?.levelOffset
            ?? 0;
        var fitting = DefManager.GetAllGearDefs().Where(def => CanBeFound(def) && def.requiredLevel <= PlayerManager.PlayerLevel + offset + 2 * (int)rarity);
        var best = fitting.OrderByDescending(def => def.requiredLevel).Take(BestFew).ToList();
        if (best.Count == 0)
            return null;
        var found = DefManager.GenerateGearInstance(best.RandElement()!, rarity, PlayerManager.PlayerLevel);
        found.createdAtUnixTime = ServerManager.CurrentUnixTime;
        return found;
    }

    const int BestFew = 4;

    static bool CanBeFound(GearDef def) =>
        def.enabled && def.subtype != GearSubtype.Hair && PlayerManager.GetGearById(def.id) is null && !Carried.Any(gear => gear.gearDefId == def.id);

    /// <summary>Gear that hasn't reached the inventory yet. It counts as owned, since the player keeps only one of each piece.</summary>
    static IEnumerable<GearInstance> Carried
    {
        get
        {
            var onTheRoad = Game.currentStats is { } run ? run.collectedLoot.Concat(run.unsecuredLoot) : [];
            return onTheRoad.Concat(PlayerManager.UnclaimedLoot).Concat(Game.currentDroplets.Select(droplet => droplet.lootDrop)).OfType<GearInstance>();
        }
    }

    public static ItemInst? FindItem(Rarity rarity)
    {
        var fitting = DefManager.GetAllItemDefs().FindAll(def => def.canBeRandomlyChosen && def.rarity == rarity);
        return fitting.Count > 0 ? new ItemInst { itemDefId = fitting.RandElement()!.id, count = 1 } : null;
    }

    public static ChestInst? FindChest(Rarity rarity, int areaId, bool fromLevelUp) =>
        DefManager.GetAllChestDefs().Find(def => def.rarity == rarity) is { } def ? MakeChest(def.id, areaId, fromLevelUp) : null;

    public static ChestInst MakeChest(int defId, int areaId, bool fromLevelUp) =>
        new()
        {
            defId = defId,
            areaId = areaId,
            level = PlayerManager.PlayerLevel,
            classDefId = (int)PlayerManager.CurrentCharacterClass,
            createdAtUnixTime = ServerManager.CurrentUnixTime,
            fromLevelUp = fromLevelUp,
        };
}
