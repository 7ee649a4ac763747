namespace Emberway;

/// <summary>Lists of loot are sorted in this order.</summary>
public enum LootDropType
{
    Currency = 0,
    Xp = 1,
    Gear = 2,
    Item = 3,
    KeyItem = 4,
    Chest = 5,
    ToolMod = 6,
    Tool = 7,
    Fish = 8,
}
