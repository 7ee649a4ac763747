/*
 * Takes status effects off an actor by type, by sign or altogether. The paths meet in RemoveAt,
 * which works on the live lists and leaves the type lists and the effect's cleanup to Dismiss.
 * OnStatusEffectsChanged is raised after the removals, once for each type removed.
 */
namespace Emberway;

/// <summary>Ways to lose status effects.</summary>
public abstract partial class Actor
{
    public void RemoveStatusEffectType(StatusEffectType type)
    {
        var list = GetStatusEffectsOfType(type);
        if (list.Count == 0)
            return;
        while (list.Count > 0)
            RemoveAt(list, 0);
        OnStatusEffectsChanged?.Invoke(this);
    }

    /// <summary>That many at most, the newest first.</summary>
    public void RemoveStatusEffectType(StatusEffectType type, int count)
    {
        var list = GetStatusEffectsOfType(type);
        if (list.Count == 0 || count < 1)
            return;
        for (; count > 0 && list.Count > 0; count--)
            RemoveAt(list, list.Count - 1);
        OnStatusEffectsChanged?.Invoke(this);
    }

    /// <summary>
    /// The effect must leave the list before Dismiss runs, because Dismiss drops the type only when
    /// it finds the list empty.
    /// </summary>
    void RemoveAt(List<StatusEffect> list, int index)
    {
        var effect = list[index];
        list.RemoveAt(index);
        Dismiss(effect, list);
    }

    public void RemoveRandomNegativeStatusEffect()
    {
        // Picks among types, not effects: a type with five stacks is as likely as one with a
        // single effect, and loses all five.
        if (curNegativeStatEffectTypes.Count > 0)
            RemoveStatusEffectType(curNegativeStatEffectTypes[Rng.Range(0, curNegativeStatEffectTypes.Count)]);
    }

    public void RemoveAllNegativeStatusEffects() => RemoveTypes(curNegativeStatEffectTypes);

    public void RemoveAllPositiveStatusEffects() => RemoveTypes(curPositiveStatEffectTypes);

    void RemoveTypes(List<StatusEffectType> types)
    {
        // Iterates over a copy, since removing a type's last effect also changes the list passed
        // in.
        foreach (var type in types.ToArray())
            RemoveStatusEffectType(type);
    }

    public void RemoveAllStatusEffects()
    {
        RemoveAllNegativeStatusEffects();
        RemoveAllPositiveStatusEffects();
    }

    /// <summary>For an actor that begins anew.</summary>
    public void ClearStatusEffects()
    {
        foreach (var list in _statusEffects.Values)
        {
            while (list.Count > 0)
                RemoveAt(list, 0);
        }
        // Raised once for the whole clearing, even if there was nothing to remove.
        OnStatusEffectsChanged?.Invoke(this);
    }
}
