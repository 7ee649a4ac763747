namespace Emberway;

public partial class MonsterCondition
{
    public MonsterStateConditionType type;
    public MonsterStateConditionComparison comparer;
    public int requiredValue;
}
