namespace Emberway;

public enum TownService
{
    /// <summary>To look through gear, forge it, and take it apart.</summary>
    Gear,

    /// <summary>To open the chests that the player has found.</summary>
    Chests,

    /// <summary>To play what stands beside the road.</summary>
    Games,
}
