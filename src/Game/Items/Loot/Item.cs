/*
 * Describes one piece of loot, either by its droplet type or by a specific type with an id and a
 * count, and can turn the specific part into a reward.
 */
using System.Text.Json.Serialization;

namespace Emberway;

public class Item
{
    public bool useSpecificType;
    public LootItemSpecificType specificType;
    public int specificCount = 1;
    public int specificId;
    public LootItemTypes type;
    public int itemWeight;

    /// <summary>The entry's share of the table and its colour, as editing tools show them.</summary>
    [JsonIgnore]
    public float itemPercent;

    [JsonIgnore]
    public Color color;

    /// <summary>Most entries of a loot table give nothing.</summary>
    public bool IsEmpty => !useSpecificType && type == LootItemTypes.None;

    /// <summary>
    /// Copies field by field, so a new count or type on the copy leaves this item as it was.
    /// </summary>
    public Item CloneIt() => (Item)MemberwiseClone();

    public object Clone() => MemberwiseClone();

    /// <summary>
    /// Reads only the specific fields: Gold with a count of 50 becomes 50 of RewardType.Gold. A
    /// specific type without a case here gives None, but keeps its amount and id.
    /// </summary>
    public RewardDef ToReward() =>
        new()
        {
            amount = specificCount,
            defId = specificId,
            rewardType = specificType switch
            {
                LootItemSpecificType.Gold => RewardType.Gold,
                LootItemSpecificType.Energy => RewardType.Energy,
                LootItemSpecificType.Gems => RewardType.Gems,
                LootItemSpecificType.Relic => RewardType.Relic,
                LootItemSpecificType.HealthPotion => RewardType.HealthPotion,
                LootItemSpecificType.EventCurrency => RewardType.SpecialEventCurrency,
                _ => RewardType.None,
            },
        };
}
