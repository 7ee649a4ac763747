namespace Emberway;

/// <summary>Gear and chests that found no room in the bags. The player chooses what to take, and gives the rest up.</summary>
public static partial class PlayerManager
{
    static List<ILootDrop> unclaimedLoot = [];

    public static IReadOnlyList<ILootDrop> UnclaimedLoot => unclaimedLoot;

    /// <summary>They wait in the save until he has chosen. Each gets a number of its own, by which it is claimed.</summary>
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

    /// <summary>He has sold it on the spot.</summary>
    public static void ForgetUnclaimed(ILootDrop drop) => unclaimedLoot.Remove(drop);

    /// <summary>Puts the chosen ones into the bags as far as there is room, and gives those. A second piece of a kind is paid for instead.</summary>
    public static List<ILootDrop> TakeUnclaimed(long[] gearIds, long[] chestIds)
    {
        var chosen = unclaimedLoot.FindAll(drop => drop is GearInstance gear ? gearIds.Contains(gear.id) : drop is ChestInst chest && chestIds.Contains(chest.id));
        var left = ClaimLoot(chosen);
        foreach (var twin in chosen.Except(left).OfType<GearInstance>().Where(gear => GetGearById(gear.gearDefId) != gear))
            ModifyGold(twin.GetGoldSellCost(), false);
        unclaimedLoot = left;
        SavePlayerData(false);
        return [.. chosen.Except(left).Where(drop => drop is ChestInst || drop is GearInstance gear && GetGearById(gear.gearDefId) == gear)];
    }
}
