namespace Emberway;

public partial class MonsterDecisions
{
    public List<MonsterDecision> monsterDecisions = [];
}
