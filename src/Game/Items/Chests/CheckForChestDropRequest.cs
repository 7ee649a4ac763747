namespace Emberway;

public sealed class CheckForChestDropRequest : AuthenticatedServerRequest
{
    /// <summary>None chooses the rarity by the player's level.</summary>
    public Rarity rarity;

    public int areaId;
    public bool ignoreLevelOffset;
    public bool fromLevelUp;
}
