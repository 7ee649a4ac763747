namespace Emberway;

public enum TownService
{
    /// <summary>Viewing, forging and dismantling gear.</summary>
    Gear,

    /// <summary>Opening the player's chests.</summary>
    Chests,

    /// <summary>Playing the minigames from the road.</summary>
    Games,
}
