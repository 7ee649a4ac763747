namespace Emberway;

public sealed class SwitchKeyItemStatusResponse : BaseServerResponse
{
    public bool success;
    public int keyItemId;
    public int newStatus;
}
