namespace Emberway;

/// <summary>One status effect on one actor. It is active only while it is in the actor's lists.</summary>
public sealed class StatusEffect : IActiveEffect
{
    public readonly StatusEffectDef def;
    public readonly StatusEffectType type;
    public readonly object? source;
    public readonly bool fromWeaponSpecial;

    public int level;
    public float currentDuration;
    public float totalDuration;

    /// <summary>This effect has no end, though others of its type do.</summary>
    public bool indefiniteDuration;

    /// <summary>Called once, when the effect ends for any reason.</summary>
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

    /// <summary>A definition for unknown types, whose effect ends at once and does no harm.</summary>
    static StatusEffectDef Unknown(StatusEffectType type)
    {
        Log.Error($"No definition of the status effect {type}");
        return new StatusEffectDef { type = type };
    }

    /// <summary>Sets the effect up again at a level. The target keeps its health: the new bonuses follow at once.</summary>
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

    /// <summary>This effect while it has no target, else a new copy: each target needs its own.</summary>
    public StatusEffect Unbound() =>
        target is null
            ? this
            : new StatusEffect(type, source, level, fromWeaponSpecial)
            {
                currentDuration = totalDuration,
                totalDuration = totalDuration,
                indefiniteDuration = indefiniteDuration,
            };

    /// <summary>For a new effect of the same type: a higher level replaces this one, any other restarts the duration.</summary>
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

    /// <summary>The effect's own value for the attribute; 0 when it has none.</summary>
    public float GetAttributeValue(Attrib attrib) => _attributes.GetValueOrDefault(attrib);

    public void SetAttributeValue(Attrib attrib, float value)
    {
        if (_attributes.ContainsKey(attrib))
            _attributes[attrib] = value;
    }

    public void SetCooldown(float time) => currentDuration = totalDuration = time;

    /// <summary>Extends the duration, or shortens it with a negative time.</summary>
    public void ModifyTime(float time)
    {
        currentDuration += time;
        totalDuration += time;
    }

    public bool IsActive() => currentDuration > 0 || def.indefiniteDuration;

    public SpriteSet? GetActiveEffectUIAtlas() => Game.Def.uiAtlas;

    public string GetActiveEffectIconName() => def.Icon;

    public string GetActiveEffectName() => def.LocalizedName;

    public string GetActiveEffectDesc() => def.LocalizedDesc;

    /// <summary>An effect that lasts for the whole run has no time.</summary>
    public string GetActiveEffectTimeLeft() => def.indefiniteDuration ? "---" : TimeSpan.FromSeconds(currentDuration).ToHMSTimeLeftString();

    public float GetActiveEffectSecondsLeft() => def.indefiniteDuration ? float.PositiveInfinity : currentDuration;

    public bool IsActiveEffectExpired() => currentDuration <= 0 && !def.indefiniteDuration;

    // The effect on its target.

    const float BurnShare = 0.05f;
    const float PoisonShare = 0.015f;
    const float FrostShare = 0.025f;
    const float VenomShare = 0.025f;

    /// <summary>Some status effects deal a share of the target's maximum health.</summary>
    public void SetTarget(IStatusEffect newTarget)
    {
        target = newTarget;
        if (_damageData is { } damage && ShareOfHealth() is { } share)
        {
            damage.amount = newTarget.GetMaxHP() * share;
            damage.fromStatusEffect = true;
            damage.ignoresDefense |= type != StatusEffectType.Bleed;
        }
        if (newTarget.GetAttributes() is { } attributes)
            AddAttributeModifiers(attributes);
    }

    float? ShareOfHealth() =>
        type switch
        {
            StatusEffectType.Burn => BurnShare,
            StatusEffectType.Poison => PoisonShare,
            StatusEffectType.Frost => FrostShare,
            StatusEffectType.Venom => VenomShare,
            StatusEffectType.Bleed => BleedShare(),
            _ => null,
        };

    /// <summary>The share of health per hit: a bleed deals its whole share over its duration at level 1.</summary>
    float BleedShare()
    {
        var strikes = def.effectInterval > 0 ? def.duration / def.effectInterval : 0;
        return def.damageOverTime.damageBase / MathF.Max(1, strikes);
    }

    public void AddAttributeModifiers(Attributes attributes)
    {
        foreach (var bonus in _rawBonuses)
            attributes.AddRawBonus(bonus);
        foreach (var bonus in _finalBonuses)
            attributes.AddFinalBonus(bonus);
    }

    public void RemoveAttributeModifiers()
    {
        TakeBonusesOff();
        if (target is not Player hero)
            return;
        if (GetAttributeValue(Attrib.Health) != 0)
            hero.ClampCurrentHp();
        if (GetAttributeValue(Attrib.AbilityPoints) != 0)
            hero.ClampCurrentAp();
    }

    void TakeBonusesOff()
    {
        if (target?.GetAttributes() is not { } attributes)
            return;
        foreach (var bonus in _rawBonuses)
            attributes.RemoveRawBonus(bonus);
        foreach (var bonus in _finalBonuses)
            attributes.RemoveFinalBonus(bonus);
    }

    public void Tick(float dt)
    {
        if (currentDuration <= 0)
            return;
        if (def.effectInterval > 0)
        {
            _currentRateTimer -= dt;
            if (_currentRateTimer <= 0)
            {
                RunSpecificRateFunc();
                _currentRateTimer = def.effectInterval;
            }
        }
        if (def.indefiniteDuration || indefiniteDuration || WaitsForHero())
            return;
        currentDuration = MathF.Max(0, currentDuration - dt);
    }

    /// <summary>Positive effects pause while the hero rests at an outpost.</summary>
    bool WaitsForHero() => def.isPositive && Game.player.Exists() && Game.player.InOutpost;

    public void RunSpecificRateFunc()
    {
        if (_damageData is { } damage)
            target?.TakeDamage(NextHit(damage), null);
        if (type is StatusEffectType.HPRegen or StatusEffectType.BasiliskRegen)
            target?.HealHP(GetAttributeValue(Attrib.HealthRegeneration), false);
        else if (type == StatusEffectType.APRegen && target is Player hero)
            hero.ModifyAP(GetAttributeValue(Attrib.AbilityPointRegen), playGainEffect: false, showNegativeDmgNumber: false, showNumber: true);
    }

    /// <summary>A new packet for each hit: targets change the packet that they receive, so one shared packet would grow from hit to hit.</summary>
    static DamageData NextHit(DamageData damage)
    {
        var blow = damage.Clone();
        blow.fromDot = true;
        return blow;
    }

    public void Cleanup()
    {
        var removed = OnRemoval;
        OnRemoval = null;
        removed?.Invoke();
        RemoveAttributeModifiers();
        _damageData = null;
        target = null;
    }
}
