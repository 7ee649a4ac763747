/*
 * Pairs an attribute with an amount and its growth; type starts as NA.
 */
namespace Emberway;

public class BonusAttribute
{
    public Attrib attribute;
    public BonusAttribType type;
    public float value;
    public float growth;
}
