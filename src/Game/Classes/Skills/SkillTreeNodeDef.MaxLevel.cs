namespace Emberway;

public partial class SkillTreeNodeDef
{
    /// <summary>A skill that costs nothing has a single level.</summary>
    public int MaxLevel => DefManager.GetSkillDef(skillDefId) is { costPerLevel: > 0 } skill && totalSkillPoints != 0 ? totalSkillPoints / skill.costPerLevel : 1;
}
