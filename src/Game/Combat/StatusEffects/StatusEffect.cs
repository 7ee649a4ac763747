namespace Emberway;

/// <summary>One buff or ailment, made for one actor. It counts only while that actor has it in its lists.</summary>
public sealed class StatusEffect : IActiveEffect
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
    public StatusEffect Unbound() =>
        target is null
            ? this
            : new StatusEffect(type, source, level, fromWeaponSpecial)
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

    public SpriteSet? GetActiveEffectUIAtlas() => Game.Def.uiAtlas;

    public string GetActiveEffectIconName() => def.Icon;

    public string GetActiveEffectName() => def.LocalizedName;

    public string GetActiveEffectDesc() => def.LocalizedDesc;

    public string GetActiveEffectTimeLeft() => TimeSpan.FromSeconds(currentDuration).ToHMSTimeLeftString();

    public bool IsActiveEffectExpired() => currentDuration <= 0 && !def.indefiniteDuration;

    // What the effect does to the one it sits on.

    const float BurnShare = 0.05f;
    const float PoisonShare = 0.015f;
    const float FrostShare = 0.025f;
    const float VenomShare = 0.025f;

    /// <summary>Some status effects take a share of the target's full health.</summary>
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

    /// <summary>A bleed takes its whole share over the time that it lasts at level 1.</summary>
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

    /// <summary>Whatever does good waits while the hero rests at an outpost.</summary>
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

    /// <summary>Targets change the packets they are given, so that one packet for all strikes would grow from strike to strike.</summary>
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
