namespace Emberway;

/// <summary>What the player takes of the loot that had no room. The rest is given up.</summary>
public sealed class SaveClaimedLootRequest : AuthenticatedServerRequest
{
    public long[] claimedGearIds = [];
    public long[] claimedChestIds = [];
}
