namespace Emberway;

public sealed class SaveRewardGearResponse : BaseServerResponse
{
    public bool success;

    /// <summary>The gear that was added to the bags.</summary>
    public GearInstance[] newGear = [];
}
