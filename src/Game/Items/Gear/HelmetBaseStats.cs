namespace Emberway;

public class HelmetBaseStats
{
    public GearType type;
    public GearSubtype subtype;
    public Attrib attribute;
    public float baseValue;
}
