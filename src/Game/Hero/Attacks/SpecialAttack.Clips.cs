/*
 * Plays the charge and release effects of a special attack on two animators, one in front of the
 * hero and one behind. AddClips registers the clips under names made from the phase number, and
 * PlayAnimation starts a phase's intro, which hands over to its loop. ShowRelease replaces this
 * with the end clip at the back. EndRelease then frees the hero for a new charge, either when that
 * clip finishes or when releaseTime runs out.
 */
using Emberway.Engine;

namespace Emberway;

/// <summary>What is seen around him: a layer before him and one behind.</summary>
public sealed partial class SpecialAttack
{
    const string End = "END";
    /// <summary>By then he may begin anew, whatever the burst is doing.</summary>
    const float LongestRelease = 1;

    float releaseTime;

    static string AnimIntroName(int phase) => $"ANIM_PHASE_{phase}_INTRO";

    static string AnimLoopName(int phase) => $"ANIM_PHASE_{phase}_LOOP";

    void AddClips()
    {
        if (Game.Def.specialAttackDefs.animRefs is not { } refs)
            return;
        ChargeAnimSequenceRef[] phases = [refs.phase1, refs.phase2, refs.phase3, refs.phase4];
        for (var i = 0; i < phases.Length; i++)
        {
            string[] keys = [AnimIntroName(i + 1), AnimLoopName(i + 1)];
            SpecialAttackFG_OrvAnimator.AddClipsIfNotNull(keys, [phases[i].introFG, phases[i].loopFG]);
            SpecialAttackBG_OrvAnimator.AddClipsIfNotNull(keys, [phases[i].introBG, phases[i].loopBG]);
        }
        SpecialAttackBG_OrvAnimator.AddClipsIfNotNull([End], [refs.specialAttackEnd]);
    }

    public void PlayAnimation(SpecialAttackAnim anim)
    {
        ShowLayers(true, true);
        Play(SpecialAttackFG_OrvAnimator, SpecialAttackFG_SpriteRenderer, (int)anim + 1);
        Play(SpecialAttackBG_OrvAnimator, SpecialAttackBG_SpriteRenderer, (int)anim + 1);
    }

    /// <summary>
    /// Without an intro the loop starts directly; with neither clip the layer is blanked, so no
    /// sprite of the previous phase stays.
    /// </summary>
    static void Play(OrvAnimator animator, SpriteRenderer renderer, int phase)
    {
        animator.onFinished = null;
        if (animator.PlayAnimationName(AnimIntroName(phase), true))
        {
            animator.onFinished = () =>
            {
                animator.onFinished = null;
                animator.PlayAnimationName(AnimLoopName(phase), true);
            };
            return;
        }
        if (animator.PlayAnimationName(AnimLoopName(phase), true))
            return;
        animator.Stop();
        renderer.Sprite = null;
    }

    /// <summary>The first phase just goes out; later ones burst.</summary>
    void ShowRelease()
    {
        ShowLayers(false, true);
        // This also replaces the intro's handler, which would start the charging loop again after
        // the burst.
        SpecialAttackBG_OrvAnimator.onFinished = EndRelease;
        if (currentSpecialAttackPhase!.animationLvl == SpecialAttackAnim.LvlOne || !SpecialAttackBG_OrvAnimator.PlayAnimationName(End, true))
        {
            EndRelease();
            return;
        }
        releaseTime = LongestRelease;
        Audio.PlaySound(SoundFXType.BattleSpecialAttackRelease);
    }

    void TickRelease(float dt)
    {
        if (Game.DecrementTimer(ref releaseTime, dt))
            EndRelease();
    }

    void EndRelease()
    {
        // Timer and handler are cleared together, so neither can end a later charge.
        SpecialAttackBG_OrvAnimator.onFinished = null;
        releaseTime = 0;
        active = stoppedSpecial = false;
        ShowLayers(false, false);
    }
}
