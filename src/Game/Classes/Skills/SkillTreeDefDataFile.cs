/*
 * Pairs a version number with the skill trees stored under it.
 */
namespace Emberway;

public class SkillTreeDefDataFile
{
    public int version;
    public SkillTreeDef[] skillTreeDefs = [];
}
