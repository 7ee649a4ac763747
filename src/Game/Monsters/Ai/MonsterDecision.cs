namespace Emberway;

public partial class MonsterDecision
{
    public MonsterStateAction action;
    public List<MonsterCondition> conditions = [];
}
