/*
 * Holds one condition that a monster must meet before a table is rolled.
 */
namespace Emberway;

public class LootTableRule
{
    public LootTableRuleType type;
    /// <summary>
    /// For SpecificMonsterIds these are monster ids, cast to int when compared.
    /// </summary>
    public List<float> values = [];

    public void AddValue() => values.Add(0);

    /// <summary>
    /// On an empty list this removes nothing instead of throwing.
    /// </summary>
    public void RemoveValue() => values.RemoveRange(Math.Max(values.Count - 1, 0), Math.Min(values.Count, 1));
}
