namespace Emberway;

/// <summary>The loot that the player keeps, out of the loot for which there was no room. The rest is given up.</summary>
public sealed class SaveClaimedLootRequest : AuthenticatedServerRequest
{
    public long[] claimedGearIds = [];
    public long[] claimedChestIds = [];
}
