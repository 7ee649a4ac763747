namespace Emberway;

public partial class SkillTreeDefDataFile
{
    public int version;
    public SkillTreeDef[] skillTreeDefs = [];
}
