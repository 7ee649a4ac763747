namespace Emberway;

public sealed class SaveRewardGearResponse : BaseServerResponse
{
    public bool success;

    /// <summary>In the bags already.</summary>
    public GearInstance[] newGear = [];
}
