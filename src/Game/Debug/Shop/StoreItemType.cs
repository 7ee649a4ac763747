/*
 * Kinds of shop items; the kind decides how StoreItemDef reads typeDefId.
 */
namespace Emberway;

public enum StoreItemType
{
    Item = 0,
    RandomGearOfRarity = 1,
    Tool = 2,
    REUSE_0 = 3,
    KeyItem = 4,
    Count = 5,
    None = 6,
}
