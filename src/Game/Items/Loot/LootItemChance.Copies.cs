/*
 * Turns a loot chance into a copy of itself or into an Item, which receives neither count nor
 * weight.
 */
namespace Emberway;

public partial class LootItemChance
{
    public LootItemChance CloneIt() => (LootItemChance)MemberwiseClone();

    public Item ToItem() => new() { type = type, useSpecificType = useSpecificItem, specificType = specificType, specificCount = specificCount, specificId = specificId };
}
