namespace Emberway;

/// <summary>What has happened at a pond since the last report that arrived.</summary>
public class FishyRequest : AuthenticatedServerRequest
{
    public int nookId;
    public FishInstance[] caughtFish = [];
    public FishInstance[] fledFish = [];
}
