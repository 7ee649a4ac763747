namespace Emberway;

public partial class SkillTreeNodeDef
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
}
