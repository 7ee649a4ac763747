namespace Emberway;

public enum GearType
{
    Helmet = 0,
    Armor = 1,
    Weapon = 2,
    Accessory = 3,
    Count = 4,
}
