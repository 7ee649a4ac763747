/*
 * Gives an attribute's value at level 1 and its growth per further level.
 */
namespace Emberway;

public class StatusEffectAttribute
{
    public Attrib attribute;
    public float baseValue;
    public float growthValue;
}
