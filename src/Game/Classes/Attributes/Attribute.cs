namespace Emberway;

/// <summary>One number of an actor or a piece of gear. Its final value is worked out when something changes, never when it is read.</summary>
public sealed class Attribute
{
    readonly Attrib _attribute;
    float _baseValue;
    float _cachedValue;
    bool _temporarilyBuffed;

    // Most attributes never carry a bonus, and whole sets are built again and again.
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

    /// <summary>Whether something that runs out, such as a blessing, has a part in it.</summary>
    public bool TimeBuffed => _temporarilyBuffed;

    public void SetBaseValue(float newBase)
    {
        _baseValue = newBase;
        Recalculate();
    }

    /// <summary>For the markup of texts.</summary>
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

    /// <summary>Back to the bare base value, whatever bonuses are left.</summary>
    public void DropBonuses()
    {
        _rawBonuses?.Clear();
        _finalBonuses?.Clear();
        Recalculate();
    }

    /// <summary>Raw values join the base, raw multipliers raise the sum, final values join that, and final shares are taken of it all.</summary>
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
