namespace Emberway;

/// <summary>One attribute of an actor or a piece of gear. The final value is calculated when something changes, not when it is read.</summary>
public sealed class Attribute
{
    readonly Attrib _attribute;
    float _baseValue;
    float _cachedValue;
    bool _temporarilyBuffed;

    // Created on first use: most attributes never get a bonus, and whole sets are rebuilt often.
    List<RawAttributeBonus>? _rawBonuses;
    List<FinalAttributeBonus>? _finalBonuses;

    public Attribute(Attrib attribute, float baseValue)
    {
        _attribute = attribute;
        _baseValue = baseValue;
        _cachedValue = baseValue;
    }

    public Attrib Attrib => _attribute;

    public float BaseValue => _baseValue;

    public float Value => _cachedValue;

    /// <summary>Whether a temporary bonus, such as a blessing, is part of the value.</summary>
    public bool TimeBuffed => _temporarilyBuffed;

    public void SetBaseValue(float newBase)
    {
        _baseValue = newBase;
        Recalculate();
    }

    /// <summary>The attribute's colour as a hexadecimal string for text markup.</summary>
    public static string GetHexColorForAttrib(Attrib attribute) => attribute == Attrib.AbilityPoints ? "0099f2" : "4ce84c";

    public void AddToBaseValue(float amount) => SetBaseValue(_baseValue + amount);

    public void AddRawBonus(RawAttributeBonus bonus)
    {
        if (_rawBonuses?.Contains(bonus) == true)
            return;
        (_rawBonuses ??= []).Add(bonus);
        Recalculate();
    }

    public void AddFinalBonus(FinalAttributeBonus bonus)
    {
        if (_finalBonuses?.Contains(bonus) == true)
            return;
        (_finalBonuses ??= []).Add(bonus);
        Recalculate();
    }

    public void RemoveRawBonus(RawAttributeBonus bonus)
    {
        if (_rawBonuses?.Remove(bonus) == true)
            Recalculate();
    }

    public void RemoveFinalBonus(FinalAttributeBonus bonus)
    {
        if (_finalBonuses?.Remove(bonus) == true)
            Recalculate();
    }

    /// <summary>Resets the attribute to its base value and removes all bonuses.</summary>
    public void DropBonuses()
    {
        _rawBonuses?.Clear();
        _finalBonuses?.Clear();
        Recalculate();
    }

    /// <summary>
    /// Order of calculation: raw values are added to the base, raw multipliers are applied, final values are added, and final percentages of the
    /// whole come last.
    /// </summary>
    public void Recalculate()
    {
        _temporarilyBuffed = false;
        var value = _baseValue;
        if (_rawBonuses is { Count: > 0 } raw)
            value = WithRaw(value, raw);
        if (_finalBonuses is { Count: > 0 } final)
            value = WithFinal(value, final);
        _cachedValue = value;
    }

    float WithRaw(float value, List<RawAttributeBonus> bonuses)
    {
        float sum = 0,
            multiplier = 0;
        foreach (var bonus in bonuses)
        {
            sum += bonus.value;
            multiplier += bonus.multiplier;
            _temporarilyBuffed |= bonus.timeBonus;
        }
        return (value + sum) * (multiplier / 100 + 1);
    }

    float WithFinal(float value, List<FinalAttributeBonus> bonuses)
    {
        foreach (var bonus in bonuses)
        {
            value += bonus.value;
            _temporarilyBuffed |= bonus.timeBonus;
        }
        float shares = 0;
        foreach (var bonus in bonuses)
            shares += MathF.Max(value * (bonus.multiplier / 100), bonus.minimum);
        return value + shares;
    }
}
