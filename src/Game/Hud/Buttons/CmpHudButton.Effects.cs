/*
 * Plays the button's short flashes, its super form loops and the sequence for a newly filled slot.
 * The flashes and loops share one animated sprite with the web, so PlayOnce and PlayThen do
 * nothing while web taps are left. The unlock sequence has its own sprites and runs as a routine
 * that waits only while the game isn't paused.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>How a button speaks up.</summary>
public sealed partial class CmpHudButton
{
    const float UNLOCKED_WAIT_TIME = 1.25f;
    const float UNLOCKED_SHOW_TIME = 3.33f;
    const float UNLOCKED_FADE_TIME = 1.66f;

    Transform unlockedAnim_T = null!;
    UISprite unlocked_bg_anim_UISprite = null!;
    Transform unlocked_fg_anim_T = null!;
    UIOrvAnimator unlocked_fg_anim_UIOrvAnimator = null!;

    /// <summary>It was used, or is ready again.</summary>
    public void PlayButtonFlashEffect()
    {
        // The pop comes before the web check, so a webbed button still pops but doesn't flash.
        TweenRoutines.Pop(transform);
        PlayOnce(UIAnimationType.ButtonFlash);
    }

    public void PlayCooldownReduceEffect() => PlayOnce(UIAnimationType.CooldownReduce);

    public void PlaySuperGainEffect() => PlayOnce(UIAnimationType.SuperGain);

    public void PlaySuperReadyEffect() => PlayThen(UIAnimationType.SuperReady, UIAnimationType.SuperReadyLoop);

    public void PlaySuperReadyLoop() => PlayThen(UIAnimationType.SuperReadyLoop, null);

    public void PlaySuperActivateEffect() => PlayThen(UIAnimationType.SuperActiveFlash, UIAnimationType.SuperActiveLoop);

    public void StopSuperActiveEffect() => AnimatedSprite_OrvUIAnim.Object.SetActive(false);

    /// <summary>A web stays over whatever else would show.</summary>
    void PlayOnce(UIAnimationType type)
    {
        if (webTapsLeft > 0)
            return;
        // The handler is set anew before each animation, or one left by an earlier animation would
        // run at the end of this one. Here it hides the sprite.
        AnimatedSprite_OrvUIAnim.onAnimationFinished = StopSuperActiveEffect;
        AnimatedSprite_OrvUIAnim.PlayAnimation(type);
    }

    void PlayThen(UIAnimationType first, UIAnimationType? then)
    {
        if (webTapsLeft > 0)
            return;
        // A follow-up is started with no successor, so the chain is at most two animations long
        // and nothing hides the sprite after the second.
        AnimatedSprite_OrvUIAnim.onAnimationFinished = then is { } next ? () => PlayThen(next, null) : null;
        AnimatedSprite_OrvUIAnim.PlayAnimation(first);
    }

    /// <summary>The slot holds something for the first time.</summary>
    void InRunUnlock() => Game.StartRunCR(InRunUnlockCR());

    IEnumerator InRunUnlockCR()
    {
        yield return Wait.SecondsWhile(UNLOCKED_WAIT_TIME, Game.NotPaused);
        // The fade at the end takes this sprite to 0, so its colour is restored before it is shown
        // again.
        unlocked_bg_anim_UISprite.Color = Color.White;
        unlockedAnim_T.Object.SetActive(true);
        unlocked_fg_anim_T.Object.SetActive(true);
        var clip = unlocked_fg_anim_UIOrvAnimator.CurrentClipTotalTime;
        yield return Wait.SecondsWhile(clip, Game.NotPaused);
        unlocked_fg_anim_T.Object.SetActive(false);
        // The foreground clip counts towards the show time: a clip of 1 second leaves 2.33 seconds
        // for the background alone before it fades.
        yield return Wait.SecondsWhile(UNLOCKED_SHOW_TIME - clip, Game.NotPaused);
        yield return TweenRoutines.Fade(unlocked_bg_anim_UISprite, 1, 0, UNLOCKED_FADE_TIME);
        unlockedAnim_T.Object.SetActive(false);
    }
}
