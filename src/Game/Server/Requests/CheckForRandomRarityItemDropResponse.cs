/*
 * Reports the outcome of an item drop check; the item may be null.
 */
namespace Emberway;

public sealed class CheckForRandomRarityItemDropResponse : BaseServerResponse
{
    public bool success;

    /// <summary>The player's already.</summary>
    public ItemInst? item;
}
