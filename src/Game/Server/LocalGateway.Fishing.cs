/*
 * Runs the fishing ponds, whose state is kept in FishingManager.anglerData. Visit equips the
 * player, recovers the rod and stocks a pond when its restock is due. Report, Restock and Repair
 * all carry a list of caught and fled fish, which Land settles before anything else happens. Land
 * relies on Take, which removes a fish from its pond by its id; only a fish that was still there
 * is rewarded and scored. Each of these requests saves once, at its end.
 */
namespace Emberway;

/// <summary>Ponds: their fish, the player's catches, and repairing the rod.</summary>
public sealed partial class LocalGateway
{
    static AnglerData Angler => FishingManager.anglerData;

    static VisitNookResponse Visit(VisitNookRequest request)
    {
        if (DefManager.GetFishingNookDefById(request.nookId) is not { } def)
            return new();
        // Comes before the rod is recovered, so that on a first visit the basic rod has already
        // been granted and taken.
        Equip();
        var now = ServerManager.CurrentUnixTime;
        Angler.RecoverRod(FishingManager.MaxRodDurability, now);
        var nook = Angler.GetNookInstance(def.id);
        if (nook is null)
            Angler.nookInstances.Add(nook = new FishNookInstance { id = def.id });
        var minutes = DefManager.fishingDefFile.nookRestockMinutes;
        // With 30 restock minutes, a pond stocked at 10000 is due at 11800. A visit asks for no
        // minimum of rare fish.
        if (ServerManager.IsOver(nook.lastRestockUnixTimestamp + minutes * 60, minutes))
            Stock(nook, def, 0);
        nook.lastvisitUnixTimestamp = now;
        PlayerManager.SavePlayerData(toCloud: false);
        return new()
        {
            success = true,
            nookInstance = nook,
            anglerData = Angler,
        };
    }

    /// <summary>Gives the player the basic rod and the unlimited default lure at the first visit to a pond.</summary>
    static void Equip()
    {
        // The player is marked as a novice only when the basic rod has to be granted here.
        if (!PlayerManager.keyItems.HasKeyItem((int)KeyItemTypes.WoodenRod))
        {
            PlayerManager.keyItems.AddKeyItem(new KeyItemInst { keyItemId = (int)KeyItemTypes.WoodenRod, isNew = true });
            Angler.isNovice = true;
        }
        Angler.TakeRod((int)FishingManager.Rod, FishingManager.MaxRodDurability);
        var lure = DefManager.GetLureDefById(DefManager.GetDefaultLure())!;
        if (!PlayerManager.HasItemCount(lure.itemDefId, 1))
            PlayerManager.AddItems(new ItemInst { itemDefId = lure.itemDefId, count = 1 }, setNewFlag: true, tryToEquip: false, refreshEquipCount: false);
    }

    /// <summary>Fills the pond up with new fish. Those already in it stay.</summary>
    /// <param name="rare">The minimum number of rare fish among the new ones.</param>
    static void Stock(FishNookInstance nook, FishNookDef def, int rare)
    {
        // The time is set even if the pond is full and no fish is added, so the wait starts anew.
        nook.lastRestockUnixTimestamp = ServerManager.CurrentUnixTime;
        var rareKinds = Array.FindAll(def.fishWeights, entry => DefManager.GetFishDefById(entry.fishId) is { Rarity: >= Rarity.Rare });
        while (nook.existingFish.Count < def.maxPopulation)
        {
            // With a rare minimum of 2 and five free places, the first two fish come from the rare
            // kinds and the other three from all kinds, which may be rare too. A pond without rare
            // kinds uses all kinds throughout.
            var kinds = rare-- > 0 && rareKinds.Length > 0 ? rareKinds : def.fishWeights;
            nook.existingFish.Add(
                new FishInstance
                {
                    id = ++Memory.lastFishId,
                    defId = Pick(kinds),
                    randomRoll = Rng.Value,
                    secondaryRoll = Rng.Value,
                    nookId = nook.id,
                }
            );
        }
    }

    static int Pick(FishWeighting[] kinds)
    {
        var roll = Rng.Value * kinds.Sum(kind => kind.weight);
        // Picks by weight: with weights 1 and 3 and a roll of 2, the first leaves 1 and the second
        // leaves -2, so the second is picked. If the roll equals the whole sum, nothing falls
        // below zero and the last kind is taken. The array must not be empty.
        return (Array.Find(kinds, kind => (roll -= kind.weight) < 0) ?? kinds[^1]).fishId;
    }

    static FishyResponse Report(FishyRequest request)
    {
        var reply = new FishyResponse { success = true, anglerData = Angler };
        Land(request, reply);
        PlayerManager.SavePlayerData(toCloud: false);
        return reply;
    }

    /// <summary>Records the caught fish. Each fish is removed from its pond once, so a repeated report grants nothing.</summary>
    static void Land(FishyRequest request, FishyResponse reply)
    {
        // Fled fish go first, so a fish reported as both fled and caught grants nothing.
        foreach (var gone in request.fledFish)
            Take(gone);
        var items = new List<ItemInst>();
        foreach (var caught in request.caughtFish)
        {
            if (!Take(caught))
                continue;
            var item = caught.Def.itemDefId;
            // The caught items are still in the local list and not in the inventory, so the number
            // of the same kind is passed along to be counted against the room. A price above 0 is
            // paid in gold instead of giving the item.
            if (caught.PriceWithoutRoom(items.Count(other => other.itemDefId == item)) is var price and > 0)
                PlayerManager.ModifyGold(price, true);
            else
                items.Add(new ItemInst { itemDefId = item, count = 1 });
            Score(caught);
        }
        reply.newFishItemInsts = [.. items];
        reply.AddNewFishItemInsts();
    }

    /// <summary>
    /// An unknown pond gives null, and null &gt; 0 is false, so such a fish counts as not taken.
    /// </summary>
    static bool Take(FishInstance fish) => Angler.GetNookInstance(fish.nookId)?.existingFish.RemoveAll(other => other.id == fish.id) > 0;

    /// <summary>Updates the scores. Without other players, the player is always first.</summary>
    static void Score(FishInstance caught)
    {
        // Not null, because Land calls this only after Take has found the pond.
        var nook = Angler.GetNookInstance(caught.nookId)!;
        nook.score = Math.Max(nook.score, caught.CalculateScore());
        nook.rank = Angler.rank = 1;
        Leaderboards.Post(LeaderboardType.Fishing, nook.id, caught.score, caught.defId);
        // The score over all ponds is posted under -1 instead of a pond's id, after the pond's own
        // score has been raised.
        Leaderboards.Post(LeaderboardType.Fishing, -1, Angler.FishScore());
    }

    static RestockNookResponse Restock(RestockNookRequest request)
    {
        var reply = new RestockNookResponse { forGems = request.forGems, anglerData = Angler };
        // Must come before the pond is cleared, or Take would no longer find the caught fish and
        // they would grant nothing. They count even if the restock is refused.
        Land(request, reply);
        var defs = DefManager.fishingDefFile;
        if (
            DefManager.GetFishingNookDefById(request.nookId) is { } def
            && Angler.GetNookInstance(def.id) is { } nook
            && (!request.forGems || PlayerManager.TryPay(CurrencyType.Gem, defs.fishReplenishGemCost))
        )
        {
            // Cleared first, because Stock only fills free places and would otherwise keep the old
            // fish.
            nook.existingFish.Clear();
            Stock(nook, def, request.forGems ? defs.rareFishForGemReplenish : 0);
            (reply.success, reply.nookInstance) = (true, nook);
        }
        reply.gemBalance = PlayerManager.Gems;
        PlayerManager.SavePlayerData(toCloud: false);
        return reply;
    }

    static RepairRodResponse Repair(RepairRodRequest request)
    {
        var reply = new RepairRodResponse { forGems = request.forGems, anglerData = Angler };
        Land(request, reply);
        var max = FishingManager.MaxRodDurability;
        // A rod without damage is refused before TryPay, so it costs nothing.
        reply.success = FishingManager.MissingDurability > 0 && (!request.forGems || PlayerManager.TryPay(CurrencyType.Gem, FishingManager.RepairCost));
        // Gems repair the rod fully. Otherwise a fixed amount is added up to the maximum: 80 of
        // 100 plus 30 gives 100.
        if (reply.success)
            Angler.rodDurability = request.forGems ? max : MathF.Min(max, Angler.rodDurability + DefManager.fishingDefFile.adWatchRodRepair);
        reply.newGemBalance = PlayerManager.Gems;
        PlayerManager.SavePlayerData(toCloud: false);
        return reply;
    }
}
