/*
 * Holds one attribute and its amount, which RefreshAttribs adds without upgrade scaling.
 */
namespace Emberway;

public class GearAttrib
{
    public Attrib attribute;
    public float value;
}
