namespace Emberway;

/// <summary>Setting up the monster when it spawns.</summary>
public sealed partial class Monster
{
    /// <summary>The object must already be at the spawn position.</summary>
    /// <param name="alternatePalette">-1 uses the palette row of the definition.</param>
    public void SetMonsterAndLevel(MonsterDef def, int level, int spawnedAreaId, MonsterStateDef? alternateStateDef, int alternatePalette, bool canBeElite)
    {
        ResetState();
        monsterDef = def;
        this.level = level;
        this.spawnedAreaId = spawnedAreaId;
        monsterId = currentMonsterId++;
        targetPlayer = Game.player.OrNone();
        currentAIType = def.aiType;
        innocent = def.InnocentUntilAwaken;
        (_currentAttackRadius, _currentAttackOffset) = (Offsets.attackRadius, Offsets.attackCircleOffset);
        wanderBounds = Bounds.FromSize(Transform.Position, new Vector3(def.wanderBox, 0));
        curRandSpeedOffset = Rng.Range(0, def.moveSpeedRandOffset);
        _ftueGrunt = Game.InTutorial && def.id == MonsterDefs.LIL_GOB_ID;
        Position = Transform.Position;
        anims = def.GetAnims();
        ApplyAppearance(alternatePalette);
        SetAttributes();
        PlaceParts();
        _currentState = MonsterState.Alive;
        OnStatusEffectsChanged += StatusEffectsChanged;
        SpawnBuddies();
        // Other monsters play a clip with their first action. Bosses and sleeping monsters may not act yet, so they need one now.
        if (IsBoss || innocent)
            Enter();
        if (def.aiType == MonsterAIType.StateDriven)
            stateManager.Init(this, alternateStateDef ?? def.monsterStateDef);
        StartTrail();
        if (HeroValue(Attrib.AlwaysShowHPBars) > 0)
            ShowHPBar();
        if (def.idleLoopSound != SoundFXType.None)
            Audio.PlaySound(def.idleLoopSound, loopCondition: LoopSoundCondition, worldSoundSource: Transform);
        ResetRangedAttackTimer(true);
        RollElite(canBeElite);
        MeasureFigure();
    }

    /// <summary>Resets everything that the pooled object has kept from an earlier monster.</summary>
    void ResetState()
    {
        DoingAction = false;
        OnStatusEffectsChanged -= StatusEffectsChanged;
        ClearStatusEffects();
        ClearListeners();
        ResetFight();
        ResetMovement();
        ResetStance();
        ResetHits();
        ResetSequences();
        orvAnimator.onFinished = null;
        orvAnimator.Stop();
        orvAnimator.ClearQueued();
        orvAnimator.ClearClips();
        Transform.LocalScale = Vector3.One;
        spriteRenderer.Color = Color.White;
        spriteRenderer.Sprite = null;
        spriteRenderer.Look = default;
        paletteRenderer.StopPaletteAnim();
        orvSprite.Init(spriteRenderer);
    }

    void ClearListeners()
    {
        OnDeath = null;
        OnTakeDamage = null;
        OnBlockedPlayerAttack = null;
        OnPathSuccess = null;
        OnStartedPath = OnFinishedPath = null;
        startedAction = endedAction = null;
    }

    void ResetFight()
    {
        bossHandler = null;
        anims = null;
        master = null;
        buddies.Clear();
        currentBuddyOffset = Vector2.Zero;
        currentAbility = null;
        currentAbilityIndex = 0;
        _meleeAttackTimer = _wanderTimer = _abilityAttackTimer = _rangedAttackTimer = 0;
        _isInAttackBounds = _willDoDamageToPlayer = _canMeleeAttack = _canRangedAttack = false;
        _currentMeleeAttackIndex = 0;
        lastStateAction = MonsterStateAction.None;
        specialCooldown = summonCooldown = 0;
        isElite = disableRewards = invisible = appearing = positionContrained = inSolarFlare = inShadowSoldierTarget = false;
        hitCircles = new HitCircles();
        currentSection = null;
        curAIupdateTime = 0;
        (engageMentZoneActive, applyingPlayerSlow) = (false, false);
        currentNormalSlow = currentTickSlow = currentMaxSlow = currentEngagementSlow = 0;
        (currentGroundTile, currentObjectTile, currentCeilingTile, currentOverTile) = (null, null, null, null);
    }

    /// <summary>Sets sprite, palette and clips. A boss gets its clips from its handler, which may also draw it.</summary>
    void ApplyAppearance(int alternatePalette)
    {
        if (IsBoss)
        {
            TakeHandler();
            return;
        }
        spriteRenderer.Enabled = true;
        SetPaletteRenderer(alternatePalette);
        anims?.SetMonsterAnimationClips(orvAnimator);
    }

    void TakeHandler()
    {
        // The handbook shows the form of the portrait.
        var beatenBefore =
            Game.focus == GameFocus.AdventureMode && monsterDef.alternateBossDef is not null && PlayerManager.monsterMastery.HasKilledMonster(monsterDef.id);
        if ((beatenBefore ? monsterDef.alternateBossDef : monsterDef.bossDef) is not { } bossDef)
        {
            Log.Error($"The boss {monsterDef.id} has no definition of its own");
            return;
        }
        spriteRenderer.Enabled = monsterDef.bossDef?.usesOrvAnimator == true;
        if (spriteRenderer.Enabled)
            SetPaletteRenderer(-1);
        bossHandler = ActorFactory.GetBossFromDef(monsterDef.id, bossDef, Transform);
        bossHandler?.Init(this, monsterDef, bossDef);
    }

    void SetPaletteRenderer(int alternatePalette) =>
        paletteRenderer.SetPalette(monsterDef.paletteSprite, alternatePalette == -1 ? monsterDef.paletteVariation : alternatePalette);

    void PlaceParts()
    {
        ColliderUtils.Set(circleCollider, Offsets.colliderRadius, Offsets.colliderOffset);
        hitEffectTransform.LocalPosition = new Vector3(Offsets.hitEffectOffset, 0);
        originTransform.LocalPosition = new Vector3(Offsets.originOffset, 0);
        headTransform.LocalPosition = new Vector3(Offsets.headOffset, 0);
        CastShadow();
    }

    /// <summary>Plays the entrance clip if there is one, otherwise the idle clip.</summary>
    void Enter()
    {
        appearing = orvAnimator.HasClip(MonsterAnimations.APPEAR) && TryPlayAnimation(MonsterAnimations.APPEAR);
        if (!appearing)
            TryPlayAnimation(MonsterAnimations.IDLE);
        if (innocent && targetPlayer.Exists())
            targetPlayer.OnNoiseMade += PlayerMadeNoise;
    }

    bool LoopSoundCondition(float runningTime) => _currentState == MonsterState.Alive && this.Exists() && Object.ActiveInTree;
}
