namespace Emberway;

/// <summary>Sells the whole stack of an item.</summary>
public sealed class SellItemRequest : AuthenticatedServerRequest
{
    public int itemDefId;
}
