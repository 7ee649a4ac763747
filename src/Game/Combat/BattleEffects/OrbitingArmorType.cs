namespace Emberway;

public enum OrbitingArmorType
{
    FrostArmor = 0,
    RadianceArmor = 1,
    BladeArmor = 2,
    FireArmor = 3,
}
