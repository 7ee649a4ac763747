/*
 * Reports only whether the deletion succeeded.
 */
namespace Emberway;

public sealed class DeleteGearResponse : BaseServerResponse
{
    public bool success;
}
