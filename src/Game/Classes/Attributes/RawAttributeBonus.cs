namespace Emberway;

/// <summary>A bonus that is added to the base value before anything is multiplied. Its creator keeps the object to remove it again.</summary>
public sealed class RawAttributeBonus
{
    public Attrib attribute;
    public float value;
    public float multiplier;
    public bool timeBonus;

    public RawAttributeBonus() { }

    public RawAttributeBonus(Attrib attribute, float value, float multiplier, bool timeBonus)
    {
        this.attribute = attribute;
        this.value = value;
        this.multiplier = multiplier;
        this.timeBonus = timeBonus;
    }

    public RawAttributeBonus(AttributeChangeDef change, bool timeBonus)
        : this(change.affectedAttribute, change.baseIncrease, change.multiplier, timeBonus) { }
}
