/*
 * Reports whether a mystery chest dropped; the chest is null otherwise.
 */
namespace Emberway;

public sealed class CheckForMysteryChestDropResponse : BaseServerResponse
{
    public bool success;

    /// <summary>The player's already.</summary>
    public MysteryChestInst? mysteryChest;
}
