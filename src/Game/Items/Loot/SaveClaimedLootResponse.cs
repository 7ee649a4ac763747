namespace Emberway;

public sealed class SaveClaimedLootResponse : BaseServerResponse
{
    public bool success;

    /// <summary>The chests that were added to the bags.</summary>
    public GearInstance[] newGear = [];

    /// <summary>The chests that were added to the bags.</summary>
    public ChestInst[] newChests = [];
}
