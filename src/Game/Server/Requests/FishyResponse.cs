namespace Emberway;

public class FishyResponse : BaseServerResponse
{
    public bool success;

    /// <summary>The catches that are in the bag now.</summary>
    public ItemInst[] newFishItemInsts = [];
}
