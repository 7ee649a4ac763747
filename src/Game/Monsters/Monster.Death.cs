namespace Emberway;

/// <summary>The monster's death and removal.</summary>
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

    /// <summary>
    /// Runs once for each monster, even if it is called several times: plays the death, grants the rewards and raises the events. A boss's death is
    /// played by its handler.
    /// </summary>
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

    /// <summary>Bosses aren't left behind, wherever they are.</summary>
    bool IsBelowScreen => !IsBoss && spriteRenderer.Bounds.Max.Y < CameraController.Min.Y;

    /// <summary>
    /// Removes a monster that the hero has left behind. It would otherwise be moved back in front of the hero. Whoever waits for its death learns of it.
    /// </summary>
    void StayBehind()
    {
        disableRewards = true;
        Died();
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
            // No clip will end the action that was interrupted, so it is ended here.
            DoneDoingAction();
            return;
        }
        if (anims is { hasDeath: true } && Utils.Random.PassesRandomRoll(anims.deathClipWeight))
            PlayNormalDeathAnimation(anims);
        else if (anims is { hasDeathFallback: true })
            PlayDeathFallbackAnimation(anims);
        else
            PlayRandomDeathPoof();
    }

    void PlayNormalDeathAnimation(MonsterAnimations clips) => PlayDeath(MonsterAnimations.DEATH, clips.deathPalette, clips.deathPalletteVariation);

    void PlayDeathFallbackAnimation(MonsterAnimations clips) =>
        PlayDeath(MonsterAnimations.DEATH_FALLBACK, clips.fallbackDeathPalette, clips.fallbackDeathPalletteVariation);

    void PlayDeath(string clip, Palette? palette, int variation)
    {
        if (palette is not null)
            paletteRenderer.SetPalette(palette, variation);
        DoingAction = TryPlayAnimation(clip, Game.Def.MonsterDefs.useDeathFlicker ? DeathFlicker : DoneDoingAction);
        if (DoingAction)
            Transform.Position += new Vector3(Offsets.deathOffset, 0);
    }

    /// <summary>True while the monster's death is still playing on the screen.</summary>
    public bool IsFalling(float aboveY) =>
        anims is { hasDeath: true } or { hasDeathFallback: true } && DoingAction && Object.ActiveInTree && Transform.Position.Y > aboveY;

    /// <summary>Keeps the last frame of the death clip for a moment, then flickers and disappears.</summary>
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
        EffectManager.PlayEffect(poofs.RandElement(), stance.Position + new Vector3(Offsets.deathOffset, 0), null);
    }

    /// <summary>Followers die together with their master.</summary>
    public void TryRemoveBuddies()
    {
        foreach (var buddy in buddies)
            buddy.master = null;
    }

    /// <summary>Called before the object goes back to the pool.</summary>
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
