/*
 * Holds the list of skills and the skill point settings, sorting skills by id for the editor.
 */
namespace Emberway;

public class SkillDefs : OrvJSONDefinitionFile<SkillDefs>
{
    public int skillPointsPerLevel;
    public int goldToResetPerSkillPoint;
    public SkillDef[] skillDefs = [];

    public override void ProcessDataForDefEditor() => Sort(skillDefs, def => def.id);
}
