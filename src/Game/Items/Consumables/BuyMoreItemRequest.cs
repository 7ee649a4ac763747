/*
 * Asks the server for more of the item with this def id.
 */
namespace Emberway;

public sealed class BuyMoreItemRequest : AuthenticatedServerRequest
{
    public int itemDefId;
}
