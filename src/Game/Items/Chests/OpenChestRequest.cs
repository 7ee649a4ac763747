namespace Emberway;

public sealed class OpenChestRequest : AuthenticatedServerRequest
{
    public long chestId;

    /// <summary>True when the player pays gems instead of waiting.</summary>
    public bool purchasedOpen;
}
