namespace Emberway;

public sealed class CollectMysteryChestBonusRequest : AuthenticatedServerRequest
{
    public long id;
    public bool watchedAd;

    /// <summary>False when the player declines the contents.</summary>
    public bool collected;
}
