namespace Emberway;

public sealed class CheckForChestDropResponse : BaseServerResponse
{
    public bool success;
    public ChestInst? chest;
    public GearGenerationError? errorData;
}
