namespace Emberway;

/// <summary>Updates the monster each step.</summary>
public sealed partial class Monster
{
    float _dt;
    float curAIupdateTime;
    float _meleeAttackTimer;
    float _wanderTimer;
    float _abilityAttackTimer;
    float _rangedAttackTimer;
    float _curTrailEmitTime;
    float _curTrailEmitDelayTime;

    public override void Tick(float dt)
    {
        base.Tick(dt);
        orvSprite.Apply();
        _dt = dt;
        StepSequence();
        if (appearing)
            return;
        wanderBounds.Center = WanderCenter();
        TickBars(dt);
        Game.SetSortOrderDepending(spriteRenderer, Transform, Offsets.originOffset.Y + aside.Y);
        orvAnimator.holdFrame = IsFrozen();
        if (_currentState == MonsterState.Dying)
            TickDying(dt);
        else if (_currentState == MonsterState.Alive && !MustStandStill())
            TickAlive(dt);
        else if (_currentState == MonsterState.Alive)
            ChillForTheMeanWhile();
    }

    bool MustStandStill() =>
        targetPlayer.Exists() && targetPlayer.OnSpecialNode
        || !IsBoss && (!targetPlayer.Exists() || !targetPlayer.IsAlive() || Game.state == GameState.Quitting);

    bool IsFrozen() =>
        CurHP > 0
        && (
            _holdFrameForDamage && !orvAnimator.CurrentAnimationKey.Contains("attack", StringComparison.Ordinal)
            || HasStatusEffect(StatusEffectType.Stun)
            || HasStatusEffect(StatusEffectType.Sleep)
            || HasStatusEffect(StatusEffectType.ChronoMaster)
            || inSolarFlare
        );

    void TickAlive(float dt)
    {
        hitCircles.UpdatePositions();
        summonCooldown -= dt;
        specialCooldown -= dt;
        TickCatchUpSpeed(dt);
        var moveSpeed = GetMoveSpeed(dt);
        UpdateEngageZone(dt);
        Behave(dt, moveSpeed);
        // The monster's own action may have killed it.
        if (_currentState != MonsterState.Alive)
            return;
        TickFlash(dt);
        CountDown(ref _wanderTimer, dt);
        CountDown(ref _meleeAttackTimer, dt);
        CountDown(ref _rangedAttackTimer, dt);
        CountDown(ref _abilityAttackTimer, dt);
        if (CurAP < MaxAP)
            SetBase(Attrib.CurrentAP, MathF.Min(CurAP + GetAttributeValue(Attrib.AbilityPointRegen) * dt, MaxAP));
        Move();
        if (innocent && IsBelowScreen)
        {
            StayBehind();
            return;
        }
        TickTrail(dt);
        currentSection = Map.GetCurrentSection(Transform.Position);
    }

    void Behave(float dt, float moveSpeed)
    {
        if (bossHandler.Exists())
        {
            bossHandler.Tick(dt);
            return;
        }
        if (!targetPlayer.Exists() || !targetPlayer.IsAlive())
            return;
        curAIupdateTime += dt;
        var isAiTick = curAIupdateTime > Game.Def.monsterPathing.aiUpdateTime;
        if (isAiTick)
            curAIupdateTime = 0;
        HandleAI(dt, moveSpeed, isAiTick);
    }

    static void CountDown(ref float timer, float dt)
    {
        if (timer > 0)
            timer -= dt;
    }

    void TickFlash(float dt)
    {
        if (_damageFlashTime <= 0)
            return;
        _damageFlashTime -= dt;
        if (_damageFlashTime > 0)
            return;
        _damageFlashTime = 0;
        ApplyColorOffset(Vector4.Zero);
        _holdFrameForDamage = false;
    }

    void TickDying(float dt)
    {
        if (isPlayingInstantKOEffect)
            return;
        if (_deathFlashTime > 0)
        {
            _deathFlashTime -= dt;
            if (_deathFlashTime > 0)
                return;
            _deathFlashTime = 0;
            ApplyColorOffset(Vector4.Zero);
        }
        Died();
    }

    /// <summary>Stands and waits while there is no hero to fight.</summary>
    void ChillForTheMeanWhile()
    {
        // A sequence can't continue here: its clips would be interrupted, and its steps would pile up.
        BreakOffSequence();
        if (orvAnimator.CurrentAnimationKey is not (MonsterAnimations.IDLE or MonsterAnimations.MELEEATTACK or MonsterAnimations.RANGEATTACK))
        {
            DoingAction = false;
            TryPlayAnimation(MonsterAnimations.IDLE);
        }
        currentEngagementSlow = 0;
        engageMentZoneActive = false;
        ApplyColorOffset(Vector4.Zero);
        // A path that goes on adds a force in each step, and they would all be applied at once afterwards.
        ClearForces();
        if (targetPlayer is { OnSpecialNode: true } && IsBelowScreen)
            StayBehind();
    }

    void StartTrail()
    {
        if (monsterDef.trailData is { useTrail: true } trail)
            (_curTrailEmitTime, _curTrailEmitDelayTime) = (trail.emitRate, trail.emitDelay);
    }

    void TickTrail(float dt)
    {
        if (monsterDef.trailData is not { useTrail: true, particleTypes.Count: > 0 } trail)
            return;
        if (_curTrailEmitDelayTime > 0)
        {
            _curTrailEmitDelayTime -= dt;
            if (_curTrailEmitDelayTime < 0)
                _curTrailEmitTime += _curTrailEmitDelayTime;
            return;
        }
        _curTrailEmitTime -= dt;
        if (_curTrailEmitTime > 0)
            return;
        Game.CreateGenEffect(stance.Position.AddOffset(trail.emitPosition), trail.particleTypes.RandElement());
        _curTrailEmitTime += trail.emitRate;
    }

    void ResetRangedAttackTimer(bool wasSpawned)
    {
        if (anims is null)
            return;
        var rate = monsterDef.rangedData.rangedAttackRate;
        if (monsterDef.rangedData.randomizeAttackRate)
            rate = Rng.Range(rate / 2, rate);
        _rangedAttackTimer = wasSpawned ? 0 : Hastened(rate);
    }

    float Hastened(float seconds) => (1 - GetAttributeValue(Attrib.AttackTimeDecrease) / 100) * seconds;
}
