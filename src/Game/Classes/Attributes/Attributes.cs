namespace Emberway;

/// <summary>All attributes of one actor or one piece of gear.</summary>
public sealed class Attributes
{
    readonly Attribute[] _attributes = new Attribute[(int)Attrib.Count];

    public Attributes()
    {
        for (var i = 0; i < _attributes.Length; i++)
            _attributes[i] = new Attribute((Attrib)i, 0);
    }

    /// <summary>Clears the base values. Bonuses stay: their owners remove them.</summary>
    public void ResetValues()
    {
        foreach (var attribute in _attributes)
            attribute.SetBaseValue(0);
    }

    /// <summary>Removes the bonuses of an actor's previous life.</summary>
    public void DropBonuses()
    {
        foreach (var attribute in _attributes)
            attribute.DropBonuses();
    }

    public void SetBaseValue(Attrib attribute, float value) => _attributes[(int)attribute].SetBaseValue(value);

    /// <summary>Adds to the base value. For attributes that don't add up, the first source with a value wins.</summary>
    public void AddToAttribute(Attrib attribute, float value)
    {
        var entry = _attributes[(int)attribute];
        if (entry.Value == 0 || DefManager.IsAttributeStackable(attribute))
            entry.AddToBaseValue(value);
    }

    public void AddRawBonus(RawAttributeBonus bonus) => _attributes[(int)bonus.attribute].AddRawBonus(bonus);

    public void RemoveRawBonus(RawAttributeBonus bonus) => _attributes[(int)bonus.attribute].RemoveRawBonus(bonus);

    public void AddFinalBonus(FinalAttributeBonus bonus) => _attributes[(int)bonus.attribute].AddFinalBonus(bonus);

    public void RemoveFinalBonus(FinalAttributeBonus bonus) => _attributes[(int)bonus.attribute].RemoveFinalBonus(bonus);

    public float GetAttributeValue(Attrib attribute)
    {
        if ((uint)attribute < (uint)Attrib.Count)
            return _attributes[(int)attribute].Value;
        Log.Error($"[GetAttributeValue] ==> OUT OF RANGE ATTRIB: {attribute}");
        return 0;
    }

    public float GetAttributeBaseValue(Attrib attribute) => _attributes[(int)attribute].BaseValue;

    /// <summary>Attributes have no growth value of their own.</summary>
    public float GetAttributeGrowthValue(Attrib attribute) => GetAttributeBaseValue(attribute);

    public bool GetAttributeTimeBuffed(Attrib attribute) => _attributes[(int)attribute].TimeBuffed;

    /// <summary>The differences to another set, in whole numbers as they are displayed.</summary>
    public Attributes AttributeChange(Attributes other)
    {
        var change = new Attributes();
        for (var i = 0; i < _attributes.Length; i++)
            change._attributes[i].SetBaseValue(MathF.Round(_attributes[i].Value) - MathF.Round(other._attributes[i].Value));
        return change;
    }
}
