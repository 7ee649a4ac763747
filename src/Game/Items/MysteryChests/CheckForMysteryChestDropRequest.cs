namespace Emberway;

public sealed class CheckForMysteryChestDropRequest : AuthenticatedServerRequest
{
    public MysteryChestType type;
}
