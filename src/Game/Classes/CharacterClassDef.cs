namespace Emberway;

public partial class CharacterClassDef
{
    public CharacterClass id;
    public bool disabled;
    public CharacterClassRequirementDef[] requiredClasses = [];
    public int requiredKeyItemDefId;
    public int orbItemDefId;
    public CharacterAttributeDef[] attributes = [];
    public int gearDropletsUntilLevel = -1;
    public CharacterClassLevelUpGearDef[] levelUpGear = [];
}
