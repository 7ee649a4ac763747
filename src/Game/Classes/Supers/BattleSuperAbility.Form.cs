namespace Emberway;

/// <summary>The way into the form, and out of it.</summary>
public abstract partial class BattleSuperAbility
{
    /// <summary>Seconds after which a show counts as over, whatever its pictures are doing.</summary>
    const float LongestShow = 2;

    /// <summary>What comes when the present show is over.</summary>
    Action? next;
    float showTime;

    public void Activate()
    {
        if (!IsNotActive() || !CanUse())
            return;
        _currentState = SuperAbilityState.Intro;
        FinishShow();
        if (_superAbilityData.animations.superActivated is { } pose)
            _player.PlayAnimation(pose.Name);
        WaitForShow(BecomeForm);
        if (!_introEffects.Show(_superAbilityData.animations.introEffects, FinishShow))
            FinishShow();
        SuperActivated();
        ScreenHUD.instance.OrNone()?.InitiateScreenTransition(ScreenHUD.HUDScreenTransitions.SuperActive);
        if (_player.HasAttribVal(Attrib.UsingSuperResetsAllAbilCD))
            _player.ZeroAllAbilityCooldowns(-1);
        ModifySuper(_player.GetAttributeValue(Attrib.SuperActivationChargeIncrease) + Defs.bonusChargePerLvl * _player.GetLevel());
        _calculatedMaxCharge = MathF.Max(Defs.maxCharge, _currentCharge);
    }

    void BecomeForm()
    {
        _introEffects.Kill();
        _player.ShowRegularCharacter(false);
        WaitForShow(() => _currentState = SuperAbilityState.Active);
        PlayShow(SuperAnimationRefs.ANIM_INTRO);
        SuperIntroEffectFinished();
        _loopingEffects.Show(_superAbilityData.animations.loopingEffects);
        _player.SetTrailType(_superAbilityData.footStepType, 0);
    }

    /// <summary>The hero has spent his charge, comes to a special place, or falls.</summary>
    public virtual void SuperDeactivated()
    {
        Leave();
        if (!_player.IsAlive())
        {
            _player.ShowRegularCharacter(true);
            return;
        }
        PlayExtraOutroBeginEffects();
        outroEffects.Show(_superAbilityData.animations.outroEffects);
        WaitForShow(BecomeHero);
        PlayShow(SuperAnimationRefs.ANIM_OUTRO);
        Audio.PlaySound(SoundFXType.BattleSuperEnded);
        if (!_player.OnSpecialNode)
            ScreenHUD.instance.OrNone()?.InitiateScreenTransition(ScreenHUD.HUDScreenTransitions.SuperEnd);
    }

    void BecomeHero()
    {
        PlayExtraOutroEndEffects();
        _player.ShowRegularCharacter(true);
        _player.PlayAnimation(Player.ANIM_RUN, true);
    }

    /// <summary>For a hero who begins anew: it ends without a word.</summary>
    public void Abandon()
    {
        if (IsNotActive() && next is null)
            return;
        Leave();
        outroEffects.Kill();
    }

    void Leave()
    {
        next = null;
        _currentState = SuperAbilityState.NotActive;
        (_currentCharge, _calculatedMaxCharge) = (0, Defs.maxCharge);
        _button?.StopSuperActiveEffect();
        _introEffects.Kill();
        _loopingEffects.Kill();
        _player.SetTrailType(FootStepType.Dust, 0);
        LetGo();
    }

    void PlayShow(string clip)
    {
        if (_player.PlaySuperAnimation(clip, 1) is null)
            FinishShow();
    }

    void WaitForShow(Action then) => (next, showTime) = (then, LongestShow);

    /// <summary>Also when there was nothing to see.</summary>
    void FinishShow()
    {
        var then = next;
        next = null;
        then?.Invoke();
    }

    void TickShow(float dt)
    {
        if (next is not null && Game.DecrementTimer(ref showTime, dt))
            FinishShow();
    }

    /// <summary>A clip of the form has come to its end.</summary>
    public void ClipFinished(string key)
    {
        if (key is SuperAnimationRefs.ANIM_INTRO or SuperAnimationRefs.ANIM_OUTRO)
            FinishShow();
    }

    protected virtual void SuperActivated() { }

    protected virtual void SuperIntroEffectFinished() { }

    protected virtual void PlayExtraOutroBeginEffects() { }

    protected virtual void PlayExtraOutroEndEffects() { }

    /// <summary>Takes back what the form gave the hero, and what it still shows.</summary>
    protected virtual void LetGo() { }
}
