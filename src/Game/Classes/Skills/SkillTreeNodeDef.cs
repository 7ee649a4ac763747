namespace Emberway;

public class SkillTreeNodeDef
{
    public int parentSkillDefId;
    public bool disabled;
    public int parentSkillRequiredLevel = -1;
    public int skillDefId;
    public int requiredLevel;
    public int totalSkillPoints;
    public int grantAbilityDefId = -1;
    public int positionX;
    public int positionY;
    public int visualOrder;
    public List<SkillTreeNodeDef> childSkills = [];

    /// <summary>The highest level of the skill; skills that cost nothing have one level only.</summary>
    public int MaxLevel =>
        DefManager.GetSkillDef(skillDefId) is { costPerLevel: > 0 } skill && totalSkillPoints != 0 ? totalSkillPoints / skill.costPerLevel : 1;
}
