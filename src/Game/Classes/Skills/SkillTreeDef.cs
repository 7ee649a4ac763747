namespace Emberway;

public partial class SkillTreeDef
{
    public CharacterClass classDefId;
    public List<SkillTreeHeader> headers = [];
    public List<SkillTreeNodeDef> nodes = [];
}
