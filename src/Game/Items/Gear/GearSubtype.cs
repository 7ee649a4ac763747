namespace Emberway;

public enum GearSubtype
{
    Sword = 0,
    Staff = 1,
    Axe = 2,
    Dagger = 3,
    Spear = 4,
    Rod = 5,
    Light = 6,
    Medium = 7,
    Heavy = 8,
    Hair = 9,
    Helmet = 10,
    Accessory = 11,
    Unarmed = 12,
    GenericWeapon = 13,
    GenericArmour = 14,
    GenericHelmet = 15,
    Count = 16,
}
