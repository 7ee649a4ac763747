namespace Emberway;

public partial class CharacterClassLevelUpGearDef
{
    public int level;
    public Rarity rarity;
    public GearType gearType;
}
