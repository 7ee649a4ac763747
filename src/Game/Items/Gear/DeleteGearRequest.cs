/*
 * Identifies the piece to delete by instance id, together with its definition id.
 */
namespace Emberway;

public sealed class DeleteGearRequest : AuthenticatedServerRequest
{
    public long gearId;
    public int gearDefId;
}
