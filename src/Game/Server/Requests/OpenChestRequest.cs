namespace Emberway;

public sealed class OpenChestRequest : AuthenticatedServerRequest
{
    public long chestId;

    /// <summary>The player pays gems instead of waiting.</summary>
    public bool purchasedOpen;
}
