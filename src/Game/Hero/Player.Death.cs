namespace Emberway;

/// <summary>The hero's death: the hero stumbles, falls, lies for a moment and then counts as dead.</summary>
public sealed partial class Player
{
    const float DEATH_WAIT_TIME = 1;

    /// <summary>After this time the hero counts as lying, even if the clip is still playing.</summary>
    const float LongestFall = 2;

    float _deathWaitTime;
    float fallTime;

    public bool IsFinishedDeathAnimation() => state == PlayerState.Dead;

    void CheckForDeath()
    {
        if (IsAlive() || BossIsBeaten || Game.state == GameState.Quitting)
            return;
        CleanupSuperAbility();
        // Ability points regenerate all the time, so they are hardly ever exactly 0.
        if (EquippedAbilities.Any() && EquippedAbilities.All(ability => !ability.HasEnoughAP()))
            PlayerStatManager.IncrementStat(PlayerStat.NoApAfterKoOrDungeonCompletion, 1);
        RefreshRatios();
        RemoveStatusEffectType(StatusEffectType.NobleCrown);
        RemoveStatusEffectType(StatusEffectType.DarkVigil);
        specialAttack.ResetSpecial();
        specialAttack.stoppedSpecial = true;
        DropGuard();
        ClearQueueAnimation();
        fallTime = 0;
        ScreenHUD.instance.OrNone()?.CloseQuestion();
        if (InOutpost)
            ScreenHUD.instance.OrNone()?.InsistOnElementBits(ScreenHUD.SHOW_NOTHING);
        if (Game.TutorialRaisesHero())
        {
            state = PlayerState.TutorialDying;
            PlayAnimation(ANIM_IDLE, true);
            return;
        }
        state = PlayerState.Dying;
        if (onSection.OrNone()?.currentNode is { } place)
            MetricManager.SubmitDeath(place);
        Game.StartGameOverTransition();
        PlayAnimation(ANIM_DEATH, true);
        Audio.PlayMusic(MusicType.Revive, crossFade: true, Game.Def.audioData.potentialReviveCrossFadeDuration, stopCurrent: false);
    }

    void TickFall(float dt)
    {
        currentAcceleration = DEATH_DECCELERATION;
        MovePlayer(dt, out _, out finalVelocity);
        fallTime += dt;
        if (state == PlayerState.Dying && fallTime > LongestFall)
            OnDeathEnded();
    }

    void TickDeathWait(float dt)
    {
        _deathWaitTime += dt;
        if (_deathWaitTime >= DEATH_WAIT_TIME)
            state = PlayerState.Dead;
    }

    /// <summary>Called by the clip when the hero lies.</summary>
    [Engine.Message]
    public void OnDeathEnded()
    {
        if (state != PlayerState.Dying)
            return;
        state = PlayerState.DeadWait;
        _deathWaitTime = 0;
        Game.CreateGenEffect(Position, GenEffectType.PlayerDeathDust);
        SetShadowLocalY(SHADOW_DEATH_LOCAL_Y);
        if (Game.FIRST_SESSION)
            Count(OrvMetrics.PlayerMetrics?.FS_deaths);
        OnDeath?.Invoke();
    }

    static void Count(IntMetric? metric) => metric?.Add(1);
}
