/*
 * Holds one weighted loot choice and turns it into a copy or an Item.
 */
namespace Emberway;

public class LootItemChance
{
    public bool useSpecificItem;
    public LootItemSpecificType specificType;
    public int specificCount;
    public int specificId;
    public LootItemTypes type;
    public int count = 1;
    public int weight;

    /// <summary>
    /// A shallow copy is enough, since the fields are plain values.
    /// </summary>
    public LootItemChance CloneIt() => (LootItemChance)MemberwiseClone();

    /// <summary>
    /// Count and weight aren't passed on; callers must read them here.
    /// </summary>
    public Item ToItem() =>
        new()
        {
            type = type,
            useSpecificType = useSpecificItem,
            specificType = specificType,
            specificCount = specificCount,
            specificId = specificId,
        };
}
