/*
 * Gives one level heading of a skill tree its height.
 */
namespace Emberway;

public class SkillTreeHeader
{
    public int level;
    public int y;
}
