using System.Text.Json.Serialization;

namespace Emberway;

public class LootTable
{
    public int id;
    public string name = "";
    public LootTableType type;
    public List<LootTableRule> rules = [];
    public bool reqMonsterLevel = true;
    public bool reqRandomTierRoll = true;
    public List<Item> items = [];

    /// <summary>True for a working copy, whose weights may be changed by rolls.</summary>
    bool isCloned;

    // Kept by CalculateTotals, for whoever shows or edits a table.

    [JsonIgnore]
    public int totalRange;

    [JsonIgnore]
    public float totalPercent;

    [JsonIgnore]
    public int maxHeight;

    public Item? TableRoll() => TableRollIndex() is >= 0 and var index ? items[index] : null;

    /// <summary>The index of a random entry, chosen by weight; -1 when the table is empty.</summary>
    public int TableRollIndex() => Math.Min(Utils.Array.Weights([.. items.Select(item => item.itemWeight)]), items.Count - 1);

    public bool DoesTablePass(MonsterDef monsterDef) =>
        rules.TrueForAll(rule =>
            rule.type switch
            {
                LootTableRuleType.SpecificMonsterIds => rule.values.Exists(id => (int)id == monsterDef.id),
                LootTableRuleType.OnlyBosses => monsterDef.subtype == MonsterSubType.Boss,
                _ => true,
            }
        );

    public LootTable Clone() => isCloned ? this : new LootTable { items = [.. items.Select(item => item.CloneIt())], isCloned = true };

    /// <summary>All entries of the table as rewards for display. On request one of them is rolled and placed first.</summary>
    public List<RewardDef> GetRewardDefList(bool rollAndPutInTop, bool shuffle)
    {
        var table = Clone();
        if (shuffle)
            table.items.Shuffle();
        List<RewardDef> rewards = [.. table.items.Select(item => item.ToReward())];
        if (rollAndPutInTop && rewards.Count > 0)
        {
            var rolled = table.TableRollIndex();
            (rewards[0], rewards[rolled]) = (rewards[rolled], rewards[0]);
        }
        return rewards;
    }

    /// <summary>Sums up the weights and percents of all entries, and finds the largest weight.</summary>
    public void CalculateTotals()
    {
        totalRange = items.Sum(item => item.itemWeight);
        totalPercent = items.Sum(item => item.itemPercent);
        maxHeight = items.Select(item => item.itemWeight).DefaultIfEmpty().Max();
    }

    public void AddItem() => items.Add(new Item { color = new Color(Rng.Range(0f, 1), Rng.Range(0f, 1), Rng.Range(0f, 1)) });

    public void RemoveItem(int index) => items.RemoveAt(index);

    public void AddRule() => rules.Add(new LootTableRule());

    public void RemoveLastRule() => rules.RemoveRange(Math.Max(rules.Count - 1, 0), Math.Min(rules.Count, 1));
}
