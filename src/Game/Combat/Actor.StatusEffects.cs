namespace Emberway;

/// <summary>The status effects of an actor: one list for each type, the oldest first.</summary>
public abstract partial class Actor
{
    static readonly List<StatusEffect> none = [];

    readonly Dictionary<StatusEffectType, List<StatusEffect>> _statusEffects = [];

    /// <summary>The types that are present now, in the order in which they came.</summary>
    public readonly List<StatusEffectType> curPositiveStatEffectTypes = [];
    public readonly List<StatusEffectType> curNegativeStatEffectTypes = [];

    public event Action<Actor>? OnStatusEffectsChanged;

    /// <summary>Makes the lists, once in an actor's life.</summary>
    public void InitializeStatusEffects()
    {
        for (var type = StatusEffectType.Burn; type < StatusEffectType.Count; type++)
            _statusEffects.TryAdd(type, []);
    }

    public Dictionary<StatusEffectType, List<StatusEffect>> GetAllStatusEffects() => _statusEffects;

    /// <summary>The live list.</summary>
    public List<StatusEffect> GetStatusEffectsOfType(StatusEffectType type) => _statusEffects.GetValueOrDefault(type, none);

    public StatusEffect? GetFirstStatusEffectOfType(StatusEffectType type) => GetStatusEffectsOfType(type) is [var first, ..] ? first : null;

    public bool HasStatusEffect(StatusEffectType type) => GetStatusEffectsOfType(type).Count > 0;

    /// <summary>
    /// True when the effect was taken on, or made one of its type last longer. Who overrides this and keeps the effect takes
    /// <see cref="StatusEffect.Unbound"/> of it first.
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
                // An effect's work may end its victim, and with it all the effects.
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
