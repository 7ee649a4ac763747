namespace Emberway;

public partial class AccessoryBaseStats
{
    public GearPrimaryDisplayAttrib attribute;
    public float baseValue;
}
