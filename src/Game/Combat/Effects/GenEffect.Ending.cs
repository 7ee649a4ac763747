namespace Emberway;

/// <summary>The ways in which an effect ends.</summary>
public sealed partial class GenEffect
{
    float curDeathTime;

    public void Kill() => Kill(false);

    /// <summary>Ends the effect as its definition says: with its end clip, by fading, or at once.</summary>
    /// <param name="fadeOverride">Skips the fading.</param>
    public void Kill(bool fadeOverride)
    {
        if (!initialized)
            return;
        dying = true;
        Sprite_OrvAnimator.onFinished = null;
        Audio.PlaySound(currentDef!.onDeathSound, worldSoundSource: GenEffect_T);
        onKill?.Invoke();
        if (currentDef.endClip is not null && Sprite_OrvAnimator.HasClip(GenEffectDef.ANIM_END))
            PlayAnim(GenEffectDef.ANIM_END, die, speedMultiplier);
        else if (fadeOverride || !currentDef.fadesOut)
            dead = true;
        else
            FadeKill(currentDef.fadeTime);
    }

    /// <summary>
    /// Ends the effect without calling its callbacks. Keep effects as <c>Living&lt;GenEffect&gt;</c>: one that has returned to the pool, and may be
    /// in use elsewhere, is left alone.
    /// </summary>
    public static void IfNotNullKill(ref Living<GenEffect> effect)
    {
        IfNotNullKill(effect.Value);
        effect = default;
    }

    public static void IfNotNullKill(GenEffect? effect)
    {
        if (!effect.Exists())
            return;
        effect.finishedCallback = effect.OnStartIdle = null;
        effect.Kill();
    }

    public static void IfNotNullKill(IReadOnlyList<Living<GenEffect>> effects)
    {
        for (var i = 0; i < effects.Count; i++)
            IfNotNullKill(effects[i].Value);
    }

    public void FadeKill(float fadeTime)
    {
        if (Object.ActiveInTree)
            Fade(1, 0, fadeTime, currentDef?.fadesOutCurve, die);
    }

    public void UpAndFadeKill(float time, float upAmount, Curve? moveCurve)
    {
        if (!Object.ActiveInTree)
            return;
        var from = GenEffect_T.LocalPosition;
        Routines.Start(Utils.TweenRoutines.Move(GenEffect_T, from, from + new Vector3(0, upAmount, 0), time, moveCurve), Object);
        FadeKill(time);
    }

    void Fade(float from, float to, float time, Curve? curve, Action? then) =>
        Routines.Start(Utils.TweenRoutines.Fade(Sprite_SpriteRenderer, from, to, time, curve, finishedAction: then), Object);

    public void PlayDeathAnim()
    {
        if (currentDef?.endClip is null)
            return;
        Sprite_OrvAnimator.onFinished = null;
        PlayAnim(GenEffectDef.ANIM_END);
    }

    /// <summary>Calls the final callback before the effect returns to the pool.</summary>
    public void DeathCleanup()
    {
        initialized = false;
        Sprite_OrvAnimator.onFinished = null;
        var finished = finishedCallback;
        finishedCallback = null;
        finished?.Invoke();
    }
}
