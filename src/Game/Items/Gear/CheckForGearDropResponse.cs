/*
 * Carries the result of a drop check; both the gear and the error data can be null.
 */
namespace Emberway;

public sealed class CheckForGearDropResponse : BaseServerResponse
{
    public bool success;
    public GearInstance? gear;
    public GearGenerationError? errorData;
}
