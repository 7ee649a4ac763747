namespace Emberway;

/// <summary>A higher value is a better rarity; lists sort by it.</summary>
public enum Rarity
{
    None = -1,
    Basic = 0,
    Magical = 1,
    Rare = 2,
    Mythic = 3,
    Legendary = 4,
    Count = 5,
}
