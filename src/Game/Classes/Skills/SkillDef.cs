namespace Emberway;

public partial class SkillDef : OrvDefinition
{
    public BonusAttribute[] bonusAttribs = [];
    public int costPerLevel = 1;
}
