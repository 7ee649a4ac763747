namespace Emberway;

/// <summary>The callbacks of the monster's animation frames.</summary>
public sealed partial class Monster
{
    const float PsionSpeed = 1.5f;
    const float PsionDrop = 0.35f;

    void OnAnimationFinished(string animationName, string animationKeyName)
    {
        switch (animationKeyName)
        {
            case MonsterAnimations.APPEAR:
                appearing = false;
                TryPlayAnimation(MonsterAnimations.IDLE);
                break;
            case MonsterAnimations.MELEEATTACK
            or MonsterAnimations.MELEEATTACK2
            or MonsterAnimations.MELEEATTACK_DAMAGED
            or MonsterAnimations.MELEEATTACK2_DAMAGED:
                RestAfterBlow();
                break;
            case MonsterAnimations.RANGEATTACK or MonsterAnimations.RANGEATTACK_DAMAGED:
                ResetRangedAttackTimer(false);
                break;
            case MonsterAnimations.ABILITY_0:
                RestAfterBlow();
                _abilityAttackTimer = anims?.ability_0.abilityAttackRate ?? 0;
                break;
            case MonsterAnimations.ABILITY_1:
                RestAfterBlow();
                _abilityAttackTimer = anims?.ability_1.abilityAttackRate ?? 0;
                break;
        }
    }

    void RestAfterBlow()
    {
        _meleeAttackTimer = Hastened(monsterDef.meleeAttackRate);
        _wanderTimer = Rng.Range(monsterDef.wanderMinTime, monsterDef.wanderMaxTime);
        optimalAttackPosition = GetWanderPos();
        currentAbility = null;
    }

    void OnAnimationEnterFrame(OrvAnimationClip clip, OrvAnimationFrame frame, int frameIndex)
    {
        if (Game.state != GameState.Playing)
            return;
        _currentAttackRadius = frame.colliderRadius > 0 ? frame.colliderRadius : Offsets.attackRadius;
        _currentAttackOffset = frame.colliderOffset != Vector2.Zero ? frame.colliderOffset : Offsets.attackCircleOffset;
        Tell(bossHandler.Exists() ? bossHandler : this, frame.enterData.stringValue);
    }

    void OnAnimationExitFrame(OrvAnimationClip clip, OrvAnimationFrame frame, int frameIndex)
    {
        if (Game.state == GameState.Playing)
            Tell(this, frame.exitData.stringValue);
    }

    static void Tell(Component receiver, string? message)
    {
        if (!string.IsNullOrEmpty(message))
            Messages.Call(receiver, message);
    }

    /// <summary>Called at the frame in which the attack hits.</summary>
    [Message]
    public void EnableAttack()
    {
        if (CurHP <= 0 || !StrikesHero() || !targetPlayer!.TakeDamage(GetDamage(), null))
            return;
        var (def, special) = (monsterDef, monsterDef.specialData);
        if (inSpecial)
            Infect(special.statusEffectType, special.statusEffectLevel);
        else if (_currentMeleeAttackIndex == 0 && Utils.Random.PassesRandomRoll(def.statusEffect1Chance))
            Infect(def.meleeAttack1StatusEffect, (int)MathF.Max(def.statusEffect1LevelMod * level, 1));
        else if (_currentMeleeAttackIndex == 1 && Utils.Random.PassesRandomRoll(def.statusEffect2Chance))
            Infect(def.meleeAttack2StatusEffect, (int)MathF.Max(def.statusEffect2LevelMod * level, 1));
    }

    bool StrikesHero() => targetPlayer.Exists() && !targetPlayer.CollisionWithProtection(this) && WillDoMeleeDmgToPlayer();

    void Infect(StatusEffectType type, int atLevel)
    {
        if (type != StatusEffectType.None)
            targetPlayer!.AddStatusEffect(new StatusEffect(type, this, atLevel));
    }

    [Message]
    public void CantHitOn() => invisible = true;

    [Message]
    public void CantHitOff() => invisible = false;
}
