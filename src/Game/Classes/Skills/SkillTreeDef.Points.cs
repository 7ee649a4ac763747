namespace Emberway;

public partial class SkillTreeDef
{
    /// <summary>Points that lie in skills which the class was given.</summary>
    public int DefaultSkillPointCount(CharacterClassInst classInst) => _allNodes
        .Where(node => node.totalSkillPoints == 0 && node.requiredLevel <= classInst.level && classInst.GetSkillInstance(node.skillDefId) is not null)
        .Sum(node => DefManager.GetSkillDef(node.skillDefId)?.costPerLevel ?? 0);
}
