namespace Emberway;

/// <summary>The whole stack.</summary>
public sealed class SellItemRequest : AuthenticatedServerRequest
{
    public int itemDefId;
}
