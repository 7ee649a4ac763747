/*
 * Lists the kinds of thing that a specific loot entry can stand for.
 */
namespace Emberway;

public enum LootItemSpecificType
{
    Tool = 0,
    KeyItem = 1,
    UNUSED_was_tool_mods = 2,
    Gear = 3,
    Item = 4,
    Gold = 5,
    Energy = 6,
    Gems = 7,
    Relic = 8,
    HealthPotion = 9,
    EventCurrency = 10,
}
