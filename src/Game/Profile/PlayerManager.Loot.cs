namespace Emberway;

/// <summary>Gear and chests on their way home.</summary>
public static partial class PlayerManager
{
    /// <summary>Puts them into the bags, each once. Gives those for which there is no room.</summary>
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

    /// <summary>Not in the bags yet.</summary>
    static bool IsCarried(ILootDrop drop) =>
        drop switch
        {
            GearInstance gear => GetGearById(gear.gearDefId) is null,
            ChestInst chest => GetChestInst(chest.id) != chest,
            _ => false,
        };

    /// <summary>As long as a run lasts, the save remembers what the hero carries, also what is at stake.</summary>
    static void WriteCarriedLoot(PlayerData playerData)
    {
        var onTheRoad = Game.currentStats is { } run ? run.collectedLoot.Concat(run.unsecuredLoot) : [];
        var carried = onTheRoad.Where(IsCarried).Union(unclaimedLoot.Where(IsCarried)).ToList();
        playerData.carriedGear = [.. carried.OfType<GearInstance>()];
        playerData.carriedChests = [.. carried.OfType<ChestInst>()];
    }

    /// <summary>
    /// The process ended in the middle of a run. Nothing that was found in it is lost, however full the bags are. The record keeps it
    /// until the bags themselves are written.
    /// </summary>
    static void TakeCarriedLoot(PlayerData playerData)
    {
        unclaimedLoot = [];
        foreach (var gear in playerData.carriedGear)
            AddGearInstance(gear.Init());
        foreach (var chest in playerData.carriedChests)
            AddChestInstance(chest);
    }

    // Gear and chests that found no room in the bags. The player chooses what to take, and gives the rest up.

    static List<ILootDrop> unclaimedLoot = [];

    public static IReadOnlyList<ILootDrop> UnclaimedLoot => unclaimedLoot;

    /// <summary>The things wait in the save until the player has chosen. Each gets a number of its own, by which it is claimed.</summary>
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

    /// <summary>The player has sold it on the spot.</summary>
    public static void RemoveUnclaimed(ILootDrop drop) => unclaimedLoot.Remove(drop);

    /// <summary>Puts the chosen ones into the bags as far as there is room, and gives those. A second piece of a kind is paid for instead.</summary>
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
