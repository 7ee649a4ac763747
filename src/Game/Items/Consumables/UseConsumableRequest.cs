/*
 * Names the consumable to use by its definition id, not by an instance.
 */
namespace Emberway;

public sealed class UseConsumableRequest : AuthenticatedServerRequest
{
    public int itemDefId;
}
