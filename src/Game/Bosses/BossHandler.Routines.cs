namespace Emberway;

/// <summary>A boss's coroutines, and the clips that they wait for.</summary>
public partial class BossHandler
{
    Living<GenEffect> stunEffect;

    /// <summary>The coroutine is stopped when another state is requested or when the hero dies.</summary>
    protected Routine StartCR(IEnumerator steps) => Routines.Start(steps, Object, RoutineScope.Fight);

    /// <summary>The coroutine is only stopped by the end of the fight.</summary>
    protected static Routine StartFightCR(IEnumerator steps) => Routines.Start(steps, null, RoutineScope.Fight);

    /// <summary>Waits for that many seconds, without counting pauses.</summary>
    protected static Wait Seconds(float seconds) => Wait.SecondsWhile(seconds, Game.NotPaused);

    protected static void After(float seconds, Action action) => StartFightCR(AfterCR(seconds, action));

    static IEnumerator AfterCR(float seconds, Action action)
    {
        yield return Seconds(seconds);
        action();
    }

    public void StopRoutines()
    {
        if (!stateChangingActive)
            return;
        walkTimeLeft = 0;
        monster.StopRoutines();
        Routines.StopAll(Object);
    }

    public void PlayAnimationFromStart(string name, bool flipOnX = false, bool forcePlay = true)
    {
        if (bossDef.usesOrvAnimator)
            monster.TryPlayAnimation(name, null, flipOnX, forcePlay);
        else
            animator?.Play(name);
    }

    float CurrentClipTime => bossDef.usesOrvAnimator ? monster.orvAnimator.CurrentClipTotalTime : animator?.Length(0) ?? 0;

    /// <summary>The length of those clips together, in seconds.</summary>
    protected float ClipTime(params ReadOnlySpan<string> names)
    {
        var time = 0f;
        foreach (var name in names)
            time += bossDef.orvAnimationClipHolder?.clips.Find(clip => clip.Name == name)?.TotalTime ?? 0;
        return time;
    }

    public Routine PlayAnim(string name, Action? finishCallBack = null, bool flipOnX = false) => StartCR(PlayAnimationCR(name, finishCallBack, flipOnX));

    public IEnumerator PlayAnimationCR(string name, Action? finishCallBack = null, bool flipOnX = false)
    {
        PlayAnimationFromStart(name, flipOnX);
        yield return null;
        yield return Seconds(CurrentClipTime);
        finishCallBack?.Invoke();
    }

    /// <summary>Plays the animation for the middle, the right or the left, with equal probability.</summary>
    public Routine PlayRandomFlipAnim(string center, string right, Action? onFinished)
    {
        var side = Rng.Range(0, 3);
        return PlayAnim(side == 0 ? center : right, onFinished, side == 1);
    }

    public Routine PlaySequence(string[] names, Action? finishedSequence = null) => StartCR(PlaySequenceCR(names, finishedSequence));

    IEnumerator PlaySequenceCR(string[] names, Action? finishedSequence)
    {
        foreach (var name in names)
            yield return PlayAnimationCR(name);
        finishedSequence?.Invoke();
    }

    public Routine PlayLoopingSequence(string[] names) => StartCR(PlayLoopingSequenceCR(names));

    /// <summary>Plays the boss's preview in the bestiary. The coroutine ends with the preview.</summary>
    public virtual void PlayLoopingPreviewSequence() { }

    IEnumerator PlayLoopingSequenceCR(string[] names)
    {
        while (true)
            yield return PlaySequenceCR(names, null);
    }

    /// <summary>Shows stars over the boss's head until the state's time is over.</summary>
    public void StunBoss(string stunAnim, Action? onFinished)
    {
        if (!stunEffect.Exists)
        {
            stunEffect = Game.CreateGenEffect(monster.HeadPos.Vec2(), GenEffectType.StunEffect, followTransform: monster.headTransform);
            StartCR(EndStunCR(currentState, onFinished));
        }
        PlayAnim(stunAnim);
    }

    /// <summary>If anything else ends the state, the stun ends too, and the callback isn't called.</summary>
    IEnumerator EndStunCR(BossState? state, Action? onFinished)
    {
        yield return Seconds(state?.curTimeLeft ?? 0);
        if (currentState != state)
            yield break;
        GenEffect.IfNotNullKill(ref stunEffect);
        onFinished?.Invoke();
    }
}
