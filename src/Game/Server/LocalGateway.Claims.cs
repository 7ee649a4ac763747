/*
 * Takes the requested gear and chests out of the unclaimed loot and sorts what TakeUnclaimed
 * returned by type; the response reports success even if nothing was taken.
 */
namespace Emberway;

/// <summary>Loot for which there was no room.</summary>
public sealed partial class LocalGateway
{
    static SaveClaimedLootResponse Claim(SaveClaimedLootRequest request)
    {
        var taken = PlayerManager.TakeUnclaimed(request.claimedGearIds, request.claimedChestIds);
        return new() { success = true, newGear = [.. taken.OfType<GearInstance>()], newChests = [.. taken.OfType<ChestInst>()] };
    }

    static SaveRewardGearResponse Claim(SaveRewardGearRequest request) =>
        new() { success = true, newGear = [.. PlayerManager.TakeUnclaimed(request.rewardGearIds, []).OfType<GearInstance>()] };
}
