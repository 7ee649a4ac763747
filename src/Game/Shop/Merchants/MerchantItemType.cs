namespace Emberway;

public enum MerchantItemType
{
    Gear = 0,
    Item = 1,
    UNUSED_was_tool_mod = 2,
    KeyItem = 3,
    NONE = 4,
}
