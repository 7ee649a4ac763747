namespace Emberway;

/// <summary>Joins the base value before anything is multiplied.</summary>
public partial class RawAttributeBonus
{
    public Attrib attribute;
    public float value;
    public float multiplier;
    public bool timeBonus;
}
