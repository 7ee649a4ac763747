namespace Emberway;

/// <summary>The damage that a boss takes, parries and deals.</summary>
public partial class BossHandler
{
    protected virtual void OnTakeDamage(DamageData damageData)
    {
        if (currentState is not { invincible: false } || !playedIntro || died || !IsHeroAlive)
        {
            OnHitInvincible();
            return;
        }
        meleeDamageReceived |= damageData.fromPlayerWeapon;
        if (monster.CurHP <= 0)
            Died();
    }

    protected virtual void OnBlockedPlayerAttack() { }

    /// <summary>Called when a hit had no effect because the boss is invincible.</summary>
    protected virtual void OnHitInvincible() { }

    /// <summary>Returns true when the boss parries the hit, which then has no effect.</summary>
    public virtual bool TryParry(DamageData damageData)
    {
        if (currentState is not { canBeParried: true } || parryStates.Count == 0)
            return false;
        parryStates.Shuffle();
        if (parryStates.Find(state => state.currentCoolDown <= 0) is not { } answer)
            return false;
        SetStateToSpecific(answer.stateId);
        return true;
    }

    /// <summary>Between two states only the phase's values apply, and before the first phase the boss deals no damage.</summary>
    public virtual DamageData GetDamageData(bool breaksShield)
    {
        var amount =
            !monster.Exists() || Hero is not { } hero || currentPhase is not { } phase
                ? 0
                : monster.GetDamageOutput(hero) * (1 + phase.attackModifier / 100) * (1 + (currentState?.attackModifier ?? 0) / 100);
        return new DamageData
        {
            amount = amount,
            attackType = AttackType.Melee,
            damageElement = DamageElement.Physical,
            willBreakBlock = breaksShield,
            source = monster,
            useAbsoluteDamage = true,
        };
    }
}
