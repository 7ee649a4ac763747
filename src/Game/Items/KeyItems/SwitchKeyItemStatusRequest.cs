namespace Emberway;

public sealed class SwitchKeyItemStatusRequest : AuthenticatedServerRequest
{
    public int keyItemId;
    public int newStatus;
}
