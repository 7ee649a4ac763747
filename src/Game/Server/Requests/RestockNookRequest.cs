namespace Emberway;

public sealed class RestockNookRequest : FishyRequest
{
    /// <summary>True when the player pays gems; false after a watched advert.</summary>
    public bool forGems;
}
