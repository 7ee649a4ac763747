namespace Emberway;

public partial class SkillTreeHeader
{
    public int level;
    public int y;
}
