/*
 * Groups items by cooldown; ItemInst.CanEquip allows one potion per potion group.
 */
namespace Emberway;

public enum ItemSharedCooldownType
{
    None = -1,
    HPPotion = 0,
    APPotion = 1,
    Bomb = 2,
    AltThrow = 3,
    AltPotion = 4,
    Special = 5,
    Core = 6,
    Throw = 7,
    Count = 8,
}
