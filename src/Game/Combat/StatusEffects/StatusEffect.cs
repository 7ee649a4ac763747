namespace Emberway;

/// <summary>One buff or ailment, made for one actor. It counts only while that actor has it in its lists.</summary>
public sealed partial class StatusEffect
{
    public readonly StatusEffectDef def;
    public readonly StatusEffectType type;
    public readonly object? source;
    public readonly bool fromWeaponSpecial;

    public int level;
    public float currentDuration;
    public float totalDuration;

    /// <summary>This one doesn't run out, though others of its type do.</summary>
    public bool indefiniteDuration;

    /// <summary>Called once, when the effect ends for whatever reason.</summary>
    public Action? OnRemoval;

    readonly Dictionary<Attrib, float> _attributes = [];
    readonly List<RawAttributeBonus> _rawBonuses = [];
    readonly List<FinalAttributeBonus> _finalBonuses = [];
    DamageData? _damageData;
    float _currentRateTimer;

    public StatusEffect(StatusEffectType type, object? source, int level, bool fromWeaponSpecial = false)
    {
        this.type = type;
        this.source = source;
        this.fromWeaponSpecial = fromWeaponSpecial;
        def = DefManager.GetStatusEffect(type) ?? Unknown(type);
        Initialize(level);
    }

    public IStatusEffect? target { get; private set; }

    /// <summary>An effect that is over at once does no harm.</summary>
    static StatusEffectDef Unknown(StatusEffectType type)
    {
        Log.Error($"No definition of the status effect {type}");
        return new StatusEffectDef { type = type };
    }

    /// <summary>Builds the effect anew at a level. Its target keeps its health: it is about to get the new bonuses.</summary>
    public void Initialize(int inLevel)
    {
        level = inLevel;
        TakeBonusesOff();
        indefiniteDuration = false;
        _rawBonuses.Clear();
        _finalBonuses.Clear();
        currentDuration = totalDuration = def.duration + def.durationGrowth * (level - 1);
        foreach (var attribute in def.attributes)
        {
            var value = attribute.baseValue + attribute.growthValue * (level - 1);
            if (def.applyAttributesToTarget)
                _rawBonuses.Add(new RawAttributeBonus(attribute.attribute, value, 0, false));
            _attributes[attribute.attribute] = value;
        }
        if (!def.hasDamageOverTime)
            return;
        _damageData = def.GetDamageData(level);
        _damageData.source = source as Player ?? (object)this;
        _damageData.isWeaponSpecial = fromWeaponSpecial;
    }

    /// <summary>The effect itself while nobody has it, else a new one like it: each target has an effect of its own.</summary>
    public StatusEffect Unbound() => target is null ? this : new StatusEffect(type, source, level, fromWeaponSpecial)
    {
        currentDuration = totalDuration,
        totalDuration = totalDuration,
        indefiniteDuration = indefiniteDuration,
    };

    /// <summary>A newer one of the same type came: a higher level takes over, any other starts the time again.</summary>
    public void ResetDurationChooseHighestLevel(StatusEffect statusEffect)
    {
        if (statusEffect.level <= level)
        {
            currentDuration = totalDuration;
            return;
        }
        Initialize(statusEffect.level);
        if (target is { } bound)
            SetTarget(bound);
    }

    /// <summary>The effect's own value; 0 when it has none.</summary>
    public float GetAttributeValue(Attrib attrib) => _attributes.GetValueOrDefault(attrib);

    public void SetAttributeValue(Attrib attrib, float value)
    {
        if (_attributes.ContainsKey(attrib))
            _attributes[attrib] = value;
    }

    public void SetCooldown(float time) => currentDuration = totalDuration = time;

    /// <summary>Longer, or with a negative time shorter.</summary>
    public void ModifyTime(float time)
    {
        currentDuration += time;
        totalDuration += time;
    }

    public bool IsActive() => currentDuration > 0 || def.indefiniteDuration;
}
