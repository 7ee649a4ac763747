/*
 * Holds an attribute's base value for a gear type and subtype.
 */
namespace Emberway;

public class ArmorBaseStats
{
    public GearType type;
    public GearSubtype subtype;
    public Attrib attribute;
    public float baseValue;
}
