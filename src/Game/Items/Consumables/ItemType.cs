/*
 * Sorts items: only Battle can be equipped, only Consumable used from the popup.
 */
namespace Emberway;

public enum ItemType
{
    None = -1,
    Battle = 0,
    Material = 1,
    Consumable = 2,
    Key = 3,
    Quest = 4,
    Count = 5,
}
