/*
 * Names the conditions for a table; OnlyBosses ignores the rule's values.
 */
namespace Emberway;

public enum LootTableRuleType
{
    SpecificMonsterIds = 0,
    OnlyBosses = 1,
}
