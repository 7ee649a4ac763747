namespace Emberway;

/// <summary>Everything that has happened at a pond since the last successful report.</summary>
public class FishyRequest : AuthenticatedServerRequest
{
    public int nookId;
    public FishInstance[] caughtFish = [];
    public FishInstance[] fledFish = [];
}
