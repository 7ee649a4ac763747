namespace Emberway;

/// <summary>A short guard: it is raised, holds for a moment and ends.</summary>
public sealed partial class Player
{
    const float GuardDepth = 0.15f;
    const float BurstDelay = 0.6f;
    const float BurstRadius = 1.35f;

    /// <summary>After this time the guard counts as raised, even if the animation is still playing.</summary>
    const float LongestRaise = 0.6f;

    static readonly Vector2 guardPosOffset = new(0, 0.45f);

    /// <summary>True from the tap until the guard ends.</summary>
    public bool isBlocking;
    float _blockActiveTime;
    float _blockCooldownTime;
    float raiseTime;
    float holdLonger;
    Living<GenEffect> _guard;
    Living<GenEffect> _guardLoop;
    Living<GenEffect> _guardDisappear;

    public bool IsBlocking => isBlocking;

    /// <param name="ignoreBlockRules">Allows the guard during its cooldown and during an ability.</param>
    /// <param name="longer">Additional seconds for which the guard holds.</param>
    public void Block(bool ignoreBlockRules = false, float longer = 0)
    {
        if (InOutpost || isBlocking || _blockActiveTime > 0 || _blockCooldownTime > 0 && !ignoreBlockRules || !IsAlive() || !CanGuard())
            return;
        if (state == PlayerState.Alive && (ignoreBlockRules || _currentAbility is null or { canUseWeaponDuring: true } or { canBlockDuring: true }))
        {
            holdLonger = longer;
            RaiseGuard();
        }
        MadeNoise();
    }

    bool CanGuard() =>
        !IsSuperInIntroState()
        && CanCancelAnimation(ANIM_GUARD)
        && Game.playerCanUseInput
        && !isSleepingOrStunned
        && (Game.InTutorial || !UI.activePopupOrSubscreen)
        && !HasStatusEffect(StatusEffectType.Broken);

    void RaiseGuard()
    {
        if (_characterClass != CharacterClass.Mage || !IsSuperActive())
            PlayAnimation(ANIM_GUARD);
        if (HasAttribVal(Attrib.ShieldBurstDamage))
            BurstFromShield();
        if (GetSkill(SkillDef.SHIELD_LINGER_DEF_ID) is { level: > 0 } lingering)
            AddStatusEffect(new StatusEffect(StatusEffectType.ShieldLinger, this, lingering.level));
        isBlocking = true;
        raiseTime = LongestRaise;
        _guard = ShowGuard(GenEffectType.Guard, BlockActivationFinished);
        Audio.PlaySound(SoundFXType.BattlePlayerBlock);
        if (HasAttribVal(Attrib.Anticipation))
            ResetAnticipationTimer();
    }

    Living<GenEffect> ShowGuard(GenEffectType type, Action? onKill = null)
    {
        var effect = Game.CreateGenEffect(Body_T.Position.Vec2(), type, followTransform: Body_T);
        effect.currentOffset = guardPosOffset;
        effect.instSortOrderOffset = GuardDepth;
        effect.onKill = onKill;
        return new Living<GenEffect>(effect);
    }

    void BurstFromShield()
    {
        Game.CreateGenEffect(Position, GenEffectType.GroundStrike, followTransform: Transform);
        Game.DelayedInRun(
            () =>
                Game.DamageMonstersInRadius(
                    HeadPos,
                    new DamageData
                    {
                        amount = GetAttributeValue(Attrib.ShieldBurstDamage),
                        ignoresDefense = true,
                        knockbackY = 0.1f,
                        minimumRadius = BurstRadius,
                        maximumRadius = BurstRadius,
                        creditedTo = this,
                    }
                ),
            BurstDelay
        );
    }

    /// <summary>The guard is raised, and its duration starts.</summary>
    public void BlockActivationFinished()
    {
        if (!isBlocking || _blockActiveTime > 0)
            return;
        raiseTime = 0;
        _blockActiveTime = Game.Def.blockActiveTime + holdLonger;
        _guardLoop = ShowGuard(GenEffectType.Guard_loop);
    }

    void UpdateBlockTimers(float dt)
    {
        Game.DecrementTimer(ref _blockCooldownTime, dt);
        if (Game.DecrementTimer(ref raiseTime, dt))
            BlockActivationFinished();
        if (!Game.DecrementTimer(ref _blockActiveTime, dt))
            return;
        isBlocking = false;
        _blockCooldownTime = Game.Def.blockCooldownTime;
        GenEffect.IfNotNullKill(ref _guardLoop);
        _guardDisappear = ShowGuard(GenEffectType.Guard_disappear);
    }

    /// <summary>Also called when a hit has broken the guard.</summary>
    void DropGuard()
    {
        isBlocking = false;
        _blockActiveTime = raiseTime = 0;
        GenEffect.IfNotNullKill(ref _guard);
        GenEffect.IfNotNullKill(ref _guardLoop);
        GenEffect.IfNotNullKill(ref _guardDisappear);
    }
}
