namespace Emberway;

public sealed class CheckForRandomRarityItemDropResponse : BaseServerResponse
{
    public bool success;

    /// <summary>The item, already added to the player's inventory.</summary>
    public ItemInst? item;
}
