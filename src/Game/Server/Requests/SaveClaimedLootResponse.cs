namespace Emberway;

public sealed class SaveClaimedLootResponse : BaseServerResponse
{
    public bool success;

    /// <summary>In the bags already.</summary>
    public GearInstance[] newGear = [];

    /// <summary>In the bags already.</summary>
    public ChestInst[] newChests = [];
}
