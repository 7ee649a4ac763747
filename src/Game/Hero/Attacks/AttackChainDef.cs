namespace Emberway;

public class AttackChainDef
{
    public int id;
    public int requiredSkillDefId = -1;
    public AttackChainPhase[] phases = [];
}
