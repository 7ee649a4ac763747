namespace Emberway;

public sealed class CheckForMysteryChestDropResponse : BaseServerResponse
{
    public bool success;

    /// <summary>The chest, already added to the player's profile.</summary>
    public MysteryChestInst? mysteryChest;
}
