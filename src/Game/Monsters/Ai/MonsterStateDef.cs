namespace Emberway;

/// <summary>What a monster does, in states that are tried in order.</summary>
public class MonsterStateDef : OrvData
{
    public List<MonsterStateTree> monsterStates = [];
}
