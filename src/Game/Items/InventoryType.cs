namespace Emberway;

/// <summary>The lists of the inventory screen.</summary>
public enum InventoryType
{
    None = -1,
    Weapons = 0,
    Armor = 1,
    Helmets = 2,
    Accessories = 3,
    Tools = 4,
    Items = 5,
}
