namespace Emberway;

public partial class GearAttrib
{
    public Attrib attribute;
    public float value;
}
