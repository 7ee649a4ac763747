namespace Emberway;

/// <summary>Joins after everything else was multiplied: a value, and a share of the whole that is never less than the minimum.</summary>
public sealed class FinalAttributeBonus
{
    public const float NoMinimum = float.MinValue;

    public Attrib attribute;
    public float value;
    public float multiplier;
    public float minimum;
    public bool timeBonus;

    public FinalAttributeBonus() { }

    public FinalAttributeBonus(Attrib attribute, float value, float multiplier, float minimum, bool timeBonus)
    {
        this.attribute = attribute;
        this.value = value;
        this.multiplier = multiplier;
        this.minimum = minimum;
        this.timeBonus = timeBonus;
    }

    public FinalAttributeBonus(AttributeChangeDef change, bool timeBonus)
        : this(change.affectedAttribute, change.baseIncrease, change.multiplier, change.useMinimum ? change.minimum : NoMinimum, timeBonus) { }
}
