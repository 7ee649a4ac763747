namespace Emberway;

public class FishyResponse : BaseServerResponse
{
    public bool success;

    /// <summary>The catches that were added to the bag.</summary>
    public ItemInst[] newFishItemInsts = [];
}
