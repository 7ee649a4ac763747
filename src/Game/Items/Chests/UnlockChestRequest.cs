namespace Emberway;

public sealed class UnlockChestRequest : AuthenticatedServerRequest
{
    public long chestId;
}
