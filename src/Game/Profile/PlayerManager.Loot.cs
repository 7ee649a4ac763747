namespace Emberway;

/// <summary>Gear and chests that the hero carries during a run.</summary>
public static partial class PlayerManager
{
    /// <summary>Moves loot to the bags, each piece once. Returns the pieces for which there was no room.</summary>
    public static List<ILootDrop> ClaimLoot(IEnumerable<ILootDrop> loot)
    {
        var left = new List<ILootDrop>();
        foreach (var drop in loot.Where(IsCarried))
        {
            if (!HasEnoughRoomForNewGear(1))
            {
                left.Add(drop);
            }
            else if (drop is GearInstance gear)
            {
                gear.DO_NOT_USE_isNew = true;
                AddGearInstance(gear);
            }
            else if (drop is ChestInst chest)
            {
                chest.isNew = true;
                AddChestInstance(chest);
            }
        }
        return left;
    }

    /// <summary>True when the loot isn't in the bags yet.</summary>
    public static bool IsCarried(ILootDrop drop) =>
        drop switch
        {
            GearInstance gear => GetGearById(gear.gearDefId) is null,
            ChestInst chest => GetChestInst(chest.id) != chest,
            _ => false,
        };

    /// <summary>During a run the save also contains the loot that the hero carries, including what may still be lost.</summary>
    static void WriteCarriedLoot(PlayerData playerData)
    {
        var onTheRoad = Game.currentStats is { } run ? run.collectedLoot.Concat(run.unsecuredLoot) : [];
        var carried = onTheRoad.Where(IsCarried).Union(unclaimedLoot.Where(IsCarried)).ToList();
        playerData.carriedGear = [.. carried.OfType<GearInstance>()];
        playerData.carriedChests = [.. carried.OfType<ChestInst>()];
    }

    /// <summary>
    /// Called after the process has ended in the middle of a run. All loot of that run is added to the bags, even if they are full. It stays in the
    /// record until the bags have been saved.
    /// </summary>
    static void TakeCarriedLoot(PlayerData playerData)
    {
        unclaimedLoot = [];
        foreach (var gear in playerData.carriedGear)
            AddGearInstance(gear.Init());
        foreach (var chest in playerData.carriedChests)
            AddChestInstance(chest);
    }

    // Gear and chests for which the bags had no room. The player chooses what to keep and gives up the rest.

    static List<ILootDrop> unclaimedLoot = [];

    public static IReadOnlyList<ILootDrop> UnclaimedLoot => unclaimedLoot;

    /// <summary>Saves the loot until the player has chosen. Each piece gets its own id, by which it is claimed.</summary>
    public static void OfferLoot(IEnumerable<ILootDrop> loot)
    {
        unclaimedLoot.AddRange(loot.Except(unclaimedLoot));
        var gear = GetAllGear().Select(piece => piece.id).DefaultIfEmpty().Max();
        foreach (var piece in unclaimedLoot.OfType<GearInstance>())
            piece.id = ++gear;
        var chests = _chestsByInstId.Keys.DefaultIfEmpty().Max();
        foreach (var chest in unclaimedLoot.OfType<ChestInst>())
            chest.id = ++chests;
    }

    /// <summary>Called when the player has sold the piece directly.</summary>
    public static void RemoveUnclaimed(ILootDrop drop) => unclaimedLoot.Remove(drop);

    /// <summary>
    /// Moves the chosen pieces to the bags as far as there is room, and returns those that were moved. For a duplicate the player gets gold.
    /// </summary>
    public static List<ILootDrop> TakeUnclaimed(long[] gearIds, long[] chestIds)
    {
        var chosen = unclaimedLoot.FindAll(drop =>
            drop is GearInstance gear ? gearIds.Contains(gear.id) : drop is ChestInst chest && chestIds.Contains(chest.id)
        );
        var left = ClaimLoot(chosen);
        foreach (var twin in chosen.Except(left).OfType<GearInstance>().Where(gear => GetGearById(gear.gearDefId) != gear))
            ModifyGold(twin.GetGoldSellCost(), true);
        unclaimedLoot = left;
        SavePlayerData(toCloud: false);
        return [.. chosen.Except(left).Where(drop => drop is ChestInst || drop is GearInstance gear && GetGearById(gear.gearDefId) == gear)];
    }
}
