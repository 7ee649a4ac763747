namespace Emberway;

public sealed class OpenMysteryChestRequest : AuthenticatedServerRequest
{
    public long id;
}
