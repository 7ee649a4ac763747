namespace Emberway;

/// <summary>A monster's AI: a list of states that are checked in order.</summary>
public class MonsterStateDef : OrvData
{
    public List<MonsterStateTree> monsterStates = [];
}
