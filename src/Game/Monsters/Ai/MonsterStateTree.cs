namespace Emberway;

public class MonsterStateTree
{
    public string name = "";
    public bool oneShotState;
    public MonsterStateAction enterStateAction;
    public MonsterStateAction exitStateAction;
    public MonsterCondition enterCondition = new();
    public List<MonsterCondition> additionalEnterConditions = [];
    public RawAttributeBonus[] rawAttribBonuses = [];
    public FinalAttributeBonus[] finalAttribBonuses = [];
    public MonsterDecisions monsterDecisions = new();
}
