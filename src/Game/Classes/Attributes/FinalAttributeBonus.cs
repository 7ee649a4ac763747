namespace Emberway;

/// <summary>Joins after everything else was multiplied.</summary>
public partial class FinalAttributeBonus
{
    public Attrib attribute;
    public float value;
    public float multiplier;
    public float minimum;
    public bool timeBonus;
}
