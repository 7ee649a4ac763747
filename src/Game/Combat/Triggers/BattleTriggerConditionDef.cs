/*
 * Plain data for one condition of a trigger; appendedConditions can nest further conditions, so
 * the data forms a tree.
 */
namespace Emberway;

public class BattleTriggerConditionDef
{
    public ConditionAppending appending;
    public TriggerActionConditionType conditionType;
    public int number;
    public bool timeStartsReady;
    public ConditionComparison comparisonType;
    public BattleTriggerConditionDef[] appendedConditions = [];
    public bool isSelf;
}
