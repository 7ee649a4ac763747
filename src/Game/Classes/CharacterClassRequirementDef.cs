namespace Emberway;

public partial class CharacterClassRequirementDef
{
    public CharacterClass classDefId;
    public int level;
}
