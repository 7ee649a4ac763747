namespace Emberway;

public sealed class RestockNookRequest : FishyRequest
{
    /// <summary>Else an advert has been watched.</summary>
    public bool forGems;
}
