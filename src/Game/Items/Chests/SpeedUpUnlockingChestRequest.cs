namespace Emberway;

public sealed class SpeedUpUnlockingChestRequest : AuthenticatedServerRequest
{
    public long chestId;
}
