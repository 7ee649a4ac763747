/*
 * Refines ItemType; potions and ability books get rules of their own.
 */
namespace Emberway;

public enum ItemSubtype
{
    None = -1,
    Throw = 0,
    Potion = 1,
    Special = 2,
    Upgrade = 3,
    AbilityBook = 4,
    RaidKey = 5,
    Fish = 6,
    Lure = 7,
    Consumable = 8,
    Count = 9,
}
