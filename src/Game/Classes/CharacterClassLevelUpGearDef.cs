/*
 * Plain data that ties a class level to a gear rarity and type.
 */
namespace Emberway;

public class CharacterClassLevelUpGearDef
{
    public int level;
    public Rarity rarity;
    public GearType gearType;
}
