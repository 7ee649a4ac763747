/*
 * Numbers the slot kinds 0 to 6, so Count must stay one above the last; None lies outside.
 */
namespace Emberway;

public enum EquipSlotType
{
    None = -1,
    Weapon = 0,
    Armor = 1,
    Helmet = 2,
    Accessory = 3,
    Item = 4,
    Ability = 5,
    Tool = 6,
    Count = 7,
}
