/*
 * Plain data that pairs a class with a level.
 */
namespace Emberway;

public class CharacterClassRequirementDef
{
    public CharacterClass classDefId;
    public int level;
}
