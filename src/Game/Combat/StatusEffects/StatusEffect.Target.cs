/*
 * Binds an effect to its target, runs it over time and unbinds it again. SetTarget stores the
 * target, scales health-based damage and adds the attribute bonuses. Tick then counts down the
 * interval and the duration, and RunSpecificRateFunc strikes, heals or restores AP. Cleanup undoes
 * the binding and needs the target until the bonuses are off.
 */
namespace Emberway;

/// <summary>What the effect does to the one it sits on.</summary>
public sealed partial class StatusEffect
{
    const float BurnShare = 0.05f;
    const float PoisonShare = 0.015f;
    const float FrostShare = 0.025f;
    const float VenomShare = 0.025f;

    /// <summary>Some ailments take a share of all the health their victim can have.</summary>
    public void SetTarget(IStatusEffect newTarget)
    {
        target = newTarget;
        if (_damageData is { } damage && ShareOfHealth() is { } share)
        {
            // Replaces the level-based amount of the definition: at 400 maximum health a Burn
            // strike gets 400 * 0.05 = 20. It is computed once, before this effect's own bonuses
            // are added.
            damage.amount = newTarget.GetMaxHP() * share;
            damage.fromStatusEffect = true;
            damage.ignoresDefense |= type != StatusEffectType.Bleed;
        }
        if (newTarget.GetAttributes() is { } attributes)
            AddAttributeModifiers(attributes);
    }

    float? ShareOfHealth() => type switch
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
        // A duration of 6 and an interval of 0.5 make 12 strikes, so a damageBase of 0.24 gives
        // 0.02 of the maximum health per strike. Without an interval the divisor is 1.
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
        // The bonuses must go first, so that the clamps below work with the maximum that remains
        // without them.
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
        // Indefinite effects also strike only while their duration is above 0; the countdown below
        // leaves it as it is.
        if (currentDuration <= 0)
            return;
        if (def.effectInterval > 0)
        {
            // The timer begins at 0, so the first tick strikes at once. Afterwards it restarts at
            // the full interval: a long frame gives one strike and its excess is dropped.
            _currentRateTimer -= dt;
            if (_currentRateTimer <= 0)
            {
                RunSpecificRateFunc();
                _currentRateTimer = def.effectInterval;
            }
        }
        // Only the countdown pauses here; the strikes and heals above go on.
        if (def.indefiniteDuration || indefiniteDuration || WaitsForHero())
            return;
        currentDuration = MathF.Max(0, currentDuration - dt);
    }

    /// <summary>Whatever does good waits while the hero rests at an outpost.</summary>
    bool WaitsForHero() => def.isPositive && Game.player.Exists() && Game.player.InOutpost;

    public void RunSpecificRateFunc()
    {
        if (_damageData is { } damage)
            target?.TakeDamage(NextBlow(damage), null);
        if (type is StatusEffectType.HPRegen or StatusEffectType.BasiliskRegen)
            target?.HealHP(GetAttributeValue(Attrib.HealthRegeneration), false);
        else if (type == StatusEffectType.APRegen && target is Player hero)
            hero.ModifyAP(GetAttributeValue(Attrib.AbilityPointRegen), false, false, true);
    }

    /// <summary>Victims change the packets they are given, so that one packet for all strikes would grow from strike to strike.</summary>
    static DamageData NextBlow(DamageData damage)
    {
        var blow = damage.Clone();
        blow.fromDot = true;
        return blow;
    }

    public void Cleanup()
    {
        // The callback is cleared before the call, so a Cleanup started from inside it cannot
        // invoke it again. It still sees the target, which is dropped last.
        var removed = OnRemoval;
        OnRemoval = null;
        removed?.Invoke();
        RemoveAttributeModifiers();
        _damageData = null;
        target = null;
    }
}
