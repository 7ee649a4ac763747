namespace Emberway;

public sealed class RestockNookRequest : FishyRequest
{
    /// <summary>True when the player pays gems; false after a watched advert.</summary>
    public bool forGems;
}

public sealed class RestockNookResponse : FishyResponse
{
    public int gemBalance;
    public bool forGems;
    public FishNookInstance? nookInstance;
}
