/*
 * Asks the server for an item drop of the given rarity.
 */
namespace Emberway;

public sealed class CheckForRandomRarityItemDropRequest : AuthenticatedServerRequest
{
    public Rarity rarity;
}
