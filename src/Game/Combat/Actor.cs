namespace Emberway;

/// <summary>The hero and the monsters of a run. An actor carries status effects and takes damage, healing and attributes.</summary>
public abstract class Actor : Component, IStatusEffect
{
    public virtual void Tick(float dt)
    {
        if (Game.NotPaused() && Game.state != GameState.Cutscene)
            UpdateStatusEffects(dt);
    }

    /// <summary>Returns true when the hit has dealt damage.</summary>
    public virtual bool TakeDamage(DamageData damageData, Action? onBlocked) => false;

    public virtual void HealHP(float amount, bool playEffect) { }

    public virtual float GetMaxHP() => 0;

    public virtual Attributes? GetAttributes() => null;

    public virtual float GetAttributeValue(Attrib attribute) => 0;

    /// <summary>Tints the actor with the colour of a status effect.</summary>
    public virtual void PlayStatusEffectPaletteAnim(StatusEffect statusEffect) { }

    // Calculates how much damage of a hit remains after defence.

    /// <summary>The lowest negative defence, as a share of the damage.</summary>
    const float MostPierced = 0.75f;

    /// <summary>Defence never blocks a hit completely: defence equal to the damage halves it, and more defence reduces it further.</summary>
    public static float DamageCalculation(DamageData damageData, float defense, float magicDefense, float damageModifier)
    {
        var attack = damageData.amount * MathF.Max(0, 1 + damageModifier);
        if (attack == 0)
            return 0;
        var against = damageData.damageElement == DamageElement.Physical ? defense : magicDefense;
        // A defence far below zero would lead to a division by 0 and then to healing.
        against = MathF.Max(against, -attack * MostPierced);
        return damageData.ignoresDefense ? attack : attack * attack / (against + attack);
    }

    /// <summary>Percent more or less damage from the hit's element. Weapons without an element have no such attribute.</summary>
    public float GetReceiveDamageTypePercentModifiers(DamageData damageData) =>
        damageData.damageElement == DamageElement.Weapon ? 0 : GetAttributeValue(Attrib.ReceivePhysicalDamageModifier + (int)damageData.damageElement);

    /// <summary>Percent.</summary>
    public int GetResistChance() => (int)(MathF.Min(GetAttributeValue(Attrib.Resist), Game.Def.resistMaxAttributeAmount) * Game.Def.resistAilmentFactor);

    // Removing status effects.

    public void RemoveStatusEffectType(StatusEffectType type)
    {
        var list = GetStatusEffectsOfType(type);
        if (list.Count == 0)
            return;
        while (list.Count > 0)
            RemoveAt(list, 0);
        OnStatusEffectsChanged?.Invoke(this);
    }

    /// <summary>Removes at most that many effects of the type, the newest first.</summary>
    public void RemoveStatusEffectType(StatusEffectType type, int count)
    {
        var list = GetStatusEffectsOfType(type);
        if (list.Count == 0 || count < 1)
            return;
        for (; count > 0 && list.Count > 0; count--)
            RemoveAt(list, list.Count - 1);
        OnStatusEffectsChanged?.Invoke(this);
    }

    void RemoveAt(List<StatusEffect> list, int index)
    {
        var effect = list[index];
        list.RemoveAt(index);
        Dismiss(effect, list);
    }

    public void RemoveRandomNegativeStatusEffect()
    {
        if (curNegativeStatEffectTypes.Count > 0)
            RemoveStatusEffectType(curNegativeStatEffectTypes[Rng.Range(0, curNegativeStatEffectTypes.Count)]);
    }

    public void RemoveAllNegativeStatusEffects() => RemoveTypes(curNegativeStatEffectTypes);

    public void RemoveAllPositiveStatusEffects() => RemoveTypes(curPositiveStatEffectTypes);

    void RemoveTypes(List<StatusEffectType> types)
    {
        foreach (var type in types.ToArray())
            RemoveStatusEffectType(type);
    }

    public void RemoveAllStatusEffects()
    {
        RemoveAllNegativeStatusEffects();
        RemoveAllPositiveStatusEffects();
    }

    /// <summary>Removes all status effects when the actor is reset.</summary>
    public void ClearStatusEffects()
    {
        foreach (var list in _statusEffects.Values)
        {
            while (list.Count > 0)
                RemoveAt(list, 0);
        }
        OnStatusEffectsChanged?.Invoke(this);
    }

    // The status effects of an actor: one list for each type, oldest first.

    static readonly List<StatusEffect> none = [];

    readonly Dictionary<StatusEffectType, List<StatusEffect>> _statusEffects = [];

    /// <summary>The types that are active now, in the order in which they were added.</summary>
    public readonly List<StatusEffectType> curPositiveStatEffectTypes = [];
    public readonly List<StatusEffectType> curNegativeStatEffectTypes = [];

    public event Action<Actor>? OnStatusEffectsChanged;

    /// <summary>Creates the lists, once per actor.</summary>
    public void InitializeStatusEffects()
    {
        for (var type = StatusEffectType.Burn; type < StatusEffectType.Count; type++)
            _statusEffects.TryAdd(type, []);
    }

    public Dictionary<StatusEffectType, List<StatusEffect>> GetAllStatusEffects() => _statusEffects;

    /// <summary>Returns the actor's own list, not a copy.</summary>
    public List<StatusEffect> GetStatusEffectsOfType(StatusEffectType type) => _statusEffects.GetValueOrDefault(type, none);

    public StatusEffect? GetFirstStatusEffectOfType(StatusEffectType type) => GetStatusEffectsOfType(type) is [var first, ..] ? first : null;

    public bool HasStatusEffect(StatusEffectType type) => GetStatusEffectsOfType(type).Count > 0;

    /// <summary>
    /// Returns true when the effect was added, or extended one of its type. An override that keeps the effect must take <see
    /// cref="StatusEffect.Unbound"/> of it first.
    /// </summary>
    public virtual bool AddStatusEffect(StatusEffect statusEffect)
    {
        if (Resists(statusEffect) || !TakeOn(statusEffect))
            return false;
        NoteType(statusEffect.def);
        OnStatusEffectsChanged?.Invoke(this);
        PlayStatusEffectPaletteAnim(statusEffect);
        return true;
    }

    bool Resists(StatusEffect statusEffect)
    {
        if (statusEffect.def.canBeResisted && Utils.Random.PassesRandomRoll(GetResistChance()))
        {
            if (this is Player hero)
                Game.CreateBuffLabel(hero.Transform.Position, Game.TEXT("ui_status_effect_resisted"), UIInGameLabelType.Resist);
            return true;
        }
        return statusEffect.type == StatusEffectType.Poison && GetAttributeValue(Attrib.ImmuneToPoison) > 0;
    }

    bool TakeOn(StatusEffect statusEffect)
    {
        var list = _statusEffects[statusEffect.type];
        if (statusEffect.def.stackingType == StatusEffectStackingType.ResetDurationChooseHighestLevel && list.Count > 0)
        {
            list[0].ResetDurationChooseHighestLevel(statusEffect);
            return true;
        }
        var most = statusEffect.def.stackingType switch
        {
            StatusEffectStackingType.ResetDurationChooseHighestLevel => 1,
            StatusEffectStackingType.Stacking => statusEffect.def.maxStackAmount,
            _ => 0,
        };
        if (list.Count >= most)
        {
            PlayStatusEffectPaletteAnim(statusEffect);
            return false;
        }
        statusEffect = statusEffect.Unbound();
        statusEffect.SetTarget(this);
        list.Add(statusEffect);
        return true;
    }

    List<StatusEffectType> TypesLike(StatusEffectDef def) => def.isPositive ? curPositiveStatEffectTypes : curNegativeStatEffectTypes;

    void NoteType(StatusEffectDef def)
    {
        var types = TypesLike(def);
        if (!types.Contains(def.type))
            types.Add(def.type);
    }

    void UpdateStatusEffects(float dt)
    {
        if (curPositiveStatEffectTypes.Count + curNegativeStatEffectTypes.Count == 0)
            return;
        var changed = false;
        foreach (var list in _statusEffects.Values)
        {
            for (var i = 0; i < list.Count; i++)
            {
                // An effect may kill its target, which removes all of the target's effects.
                var effect = list[i];
                effect.Tick(dt);
                if (effect.IsActive() || !list.Remove(effect))
                    continue;
                i--;
                changed = true;
                Dismiss(effect, list);
            }
        }
        if (changed)
            OnStatusEffectsChanged?.Invoke(this);
    }

    void Dismiss(StatusEffect effect, List<StatusEffect> list)
    {
        if (list.Count == 0)
            TypesLike(effect.def).Remove(effect.type);
        effect.Cleanup();
    }
}
