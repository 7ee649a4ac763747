namespace Emberway;

public sealed class CollectMysteryChestBonusRequest : AuthenticatedServerRequest
{
    public long id;
    public bool watchedAd;

    /// <summary>False declines what lies in it.</summary>
    public bool collected;
}
