namespace Emberway;

public sealed class RepairRodRequest : FishyRequest
{
    /// <summary>True when the player pays gems; false after a watched advert.</summary>
    public bool forGems;
}

public sealed class RepairRodResponse : FishyResponse
{
    public bool forGems;
    public int newGemBalance;
}
