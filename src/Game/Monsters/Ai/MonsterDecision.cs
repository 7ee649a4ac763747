namespace Emberway;

public class MonsterDecision
{
    public MonsterStateAction action;
    public List<MonsterCondition> conditions = [];
}
