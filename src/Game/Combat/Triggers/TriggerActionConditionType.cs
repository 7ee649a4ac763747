/*
 * The kinds of condition that a BattleTriggerConditionDef can describe.
 */
namespace Emberway;

public enum TriggerActionConditionType
{
    Container = 0,
    EnemiesOnScreen = 1,
    LimitedTimeInterval = 2,
    Source = 3,
}
