namespace Emberway;

public partial class SkillDefs : OrvJSONDefinitionFile<SkillDefs>
{
    public int skillPointsPerLevel;
    public int goldToResetPerSkillPoint;
    public SkillDef[] skillDefs = [];
}
