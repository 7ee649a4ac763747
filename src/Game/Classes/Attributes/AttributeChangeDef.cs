/*
 * Holds the settings from which RawAttributeBonus and FinalAttributeBonus are built; only the
 * latter reads the minimum.
 */
namespace Emberway;

public class AttributeChangeDef
{
    public Attrib affectedAttribute;
    public bool isRawBonus;
    public float baseIncrease;
    public float multiplier;
    public bool useMinimum;
    public float minimum;
}
