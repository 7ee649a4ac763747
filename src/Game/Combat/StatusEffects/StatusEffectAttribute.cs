namespace Emberway;

public partial class StatusEffectAttribute
{
    public Attrib attribute;
    public float baseValue;
    public float growthValue;
}
