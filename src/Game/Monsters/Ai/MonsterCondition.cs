namespace Emberway;

public class MonsterCondition
{
    public MonsterStateConditionType type;
    public MonsterStateConditionComparison comparer;
    public int requiredValue;
}
