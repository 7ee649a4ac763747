namespace Emberway;

/// <summary>How it leaves.</summary>
public sealed partial class Monster
{
    static readonly EffectType[] poofs = [EffectType.death_skull, EffectType.death_burst, EffectType.death_poof];

    bool _hasDied;

    void GoToDyingState()
    {
        _currentState = MonsterState.Dying;
        BreakOffSequence();
        SplatterScreen();
        CleanupChronoMasterEffect();
    }

    void SplatterScreen()
    {
        if (Game.gameSettings.disableScreenSplatter || !diedFromCrit && !diedFromOneShot || monsterDef.screenSplatterVariants.Count == 0)
            return;
        var variant = monsterDef.screenSplatterVariants.RandElement();
        for (var left = Rng.Range(monsterDef.splatCountMin, monsterDef.splatCountMax); left > 0; left--)
            Game.SpawnScreenSplatter(Position, Game.Def.screenSplatterSettings, variant, monsterDef.splatRadius);
    }

    /// <summary>Once a life, whoever calls: the death's show, its rewards, and the news of it. A boss's show belongs to its handler.</summary>
    public void Died()
    {
        if (_hasDied)
            return;
        _hasDied = true;
        if (!IsBoss)
            FallDown();
        if (!disableRewards)
            GrantKillRewards();
        OnDeath?.Invoke(this);
    }

    void FallDown()
    {
        _currentState = MonsterState.Dead;
        (engageMentZoneActive, currentEngagementSlow) = (false, 0);
        DestroyHPBar();
        DestroyStatusEffectBar();
        TryRemoveBuddies();
        StopPathing();
        orvAnimator.holdFrame = false;
        shadow.Enabled = false;
        if (_damageCausingDeath is not { playInstantKOEffect: false, playDeathAnimation: true })
        {
            // Whatever it was doing, nobody would wait for the end of that.
            DoneDoingAction();
            return;
        }
        if (anims is { hasDeath: true } && Utils.Random.PassesRandomRoll(anims.deathClipWeight))
            PlayDeath(MonsterAnimations.DEATH, anims.deathPalette, anims.deathPalletteVariation);
        else if (anims is { hasDeathFallback: true })
            PlayDeath(MonsterAnimations.DEATH_FALLBACK, anims.fallbackDeathPalette, anims.fallbackDeathPalletteVariation);
        else
            PlayRandomDeathPoof();
    }

    void PlayDeath(string clip, Palette? palette, int variation)
    {
        if (palette is not null)
            paletteRenderer.SetPalette(palette, variation);
        DoingAction = TryPlayAnimation(clip, Game.Def.MonsterDefs.useDeathFlicker ? DeathFlicker : DoneDoingAction);
        if (DoingAction)
            Transform.Position += new Vector3(Offsets.deathOffset, 0);
    }

    /// <summary>Its end is still to be seen.</summary>
    public bool IsFalling(float aboveY) =>
        anims is { hasDeath: true } or { hasDeathFallback: true } && DoingAction && Object.ActiveInTree && Transform.Position.Y > aboveY;

    /// <summary>Its last frame lies there for a moment, flickers and is gone.</summary>
    void DeathFlicker()
    {
        DoingAction = true;
        var defs = Game.Def.MonsterDefs;
        Routines.Start(
            Utils.TweenRoutines.RetroAlphaFlicker(
                spriteRenderer,
                1,
                0,
                defs.deathFlickerTime,
                defs.deathFlickerTotalTime,
                Game.Def.curves.alphaFlickerCurve,
                DoneDoingAction,
                defs.deathStartFlickerDelay
            ),
            Object
        );
    }

    void PlayRandomDeathPoof()
    {
        DoneDoingAction();
        orvAnimator.Stop();
        spriteRenderer.Sprite = null;
        EffectManager.PlayEffect(poofs.RandElement(), Transform.Position + new Vector3(Offsets.deathOffset, 0), null);
    }

    /// <summary>A follower without its master dies too.</summary>
    public void TryRemoveBuddies()
    {
        foreach (var buddy in buddies)
            buddy.master = null;
    }

    /// <summary>Before its object waits for the next monster.</summary>
    public void Cleanup()
    {
        BreakOffSequence();
        StopPathing();
        _damageFlashTime = 0;
        _holdFrameForDamage = false;
        ApplyColorOffset(Vector4.Zero);
        currentSection = null;
        if (targetPlayer.Exists())
        {
            targetPlayer.OnNoiseMade -= PlayerMadeNoise;
            stateManager.StopListening();
        }
        ClearListeners();
        GenEffect.IfNotNullKill(ref _stunEffect);
        CleanupChronoMasterEffect();
    }
}
