namespace Emberway;

/// <summary>What the player takes of the loot that had no room. He gives the rest up.</summary>
public sealed class SaveClaimedLootRequest : AuthenticatedServerRequest
{
    public long[] claimedGearIds = [];
    public long[] claimedChestIds = [];
}
