namespace Emberway;

public class SkillDefs : OrvJSONDefinitionFile<SkillDefs>
{
    public int skillPointsPerLevel;
    public int goldToResetPerSkillPoint;
    public SkillDef[] skillDefs = [];
}
