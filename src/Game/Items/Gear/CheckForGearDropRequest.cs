/*
 * Asks the server for a gear drop, passing a rarity and two flags.
 */
namespace Emberway;

public sealed class CheckForGearDropRequest : AuthenticatedServerRequest
{
    public Rarity rarity;
    public bool ignoreLevelOffset;
    public bool fromLevelUp;
}
