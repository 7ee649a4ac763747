namespace Emberway;

public class MonsterDecisions
{
    public List<MonsterDecision> monsterDecisions = [];
}
