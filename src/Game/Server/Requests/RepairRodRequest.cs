namespace Emberway;

public sealed class RepairRodRequest : FishyRequest
{
    /// <summary>Else an advert has been watched.</summary>
    public bool forGems;
}
