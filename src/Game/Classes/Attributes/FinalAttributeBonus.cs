namespace Emberway;

/// <summary>A bonus that is applied after all multipliers: a value, and a percentage of the whole with a minimum.</summary>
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
