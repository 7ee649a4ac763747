namespace Emberway;

public sealed class OpenMysteryChestResponse : BaseServerResponse
{
    public bool success;
    public long newGoldBalance;
}
