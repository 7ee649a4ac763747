/*
 * Selects the class that ActCondition creates for a definition; Container uses the base class.
 */
namespace Emberway;

public enum ActConditionType
{
    Container = 0,
    MonsterKills = 1,
    DialogChoice = 2,
}
