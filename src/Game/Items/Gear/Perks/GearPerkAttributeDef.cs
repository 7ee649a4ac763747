namespace Emberway;

public class GearPerkAttributeDef
{
    public Attrib attribute;
    public float baseValue;
    public float growthValue;
    public bool applyToGearAsMultiplier;
    public float levelModifier = 1;
}
