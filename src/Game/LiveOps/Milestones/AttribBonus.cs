/*
 * Pairs an attribute with an amount for a milestone's bonus line.
 */
namespace Emberway;

public partial class AttribBonus
{
    public Attrib attribute;
    public float amount;
}
