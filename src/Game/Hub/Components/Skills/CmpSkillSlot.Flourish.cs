/*
 * Ends a skill node's upgrade animation and, when the skill is maxed, plays a timed flourish.
 * UpgradeAnimFinished calls Refresh, clears an earlier flourish and starts the routines together,
 * with delays setting their order. They share one list, so HideFlourish can stop them before a
 * replay and at the end.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>The last level: a banner climbs out of the node, then a star bulges and fades.</summary>
public sealed partial class CmpSkillSlot
{
    const float MAXED_YOFFSET_START = -7.5f;
    const float MAXED_YOFFSET_END = 10.5f;
    const float MAX_MOVE_DURATION = 0.7f;
    const float MAX_FADE_DELAY = 0.5f;
    const float MAX_FADE_DURATION = 0.33f;
    const float MAX_STAR_BULGE_SCALE = 1.2f;
    const float MAX_STAR_BULGE_DELAY = 0.95f;
    const float MAX_STAR_BULGE_DURATION = 0.15f;
    const float MAX_STAR_FADE_DELAY = 1.1f;
    const float MAX_STAR_FADE_DURATION = 0.22f;
    /// <summary>
    /// The bulge starts at 0.95 and takes 0.15, so the star's fade begins at 1.1 and ends 0.22
    /// later, at 1.32. If a delay or duration grows, this must grow too, or HideFlourish cuts the
    /// fade off.
    /// </summary>
    const float MAXED_ANIM_DURATION = 1.32f;

    readonly List<Routine> flourish = [];

    Transform maxed_T = null!;
    UISprite maxed_UISprite = null!;
    Transform maxedStarFlash_T = null!;
    UISprite maxedStarFlash_UISprite = null!;

    void UpgradeAnimFinished()
    {
        upgradeAnim_OrvUIAnim.Object.SetActive(false);
        Refresh(true);
        if (!Maxed)
            return;
        HideFlourish();
        maxedStarFlash_T.SetActive(true);
        maxed_T.SetActive(true);
        Audio.PlaySound(SoundFXType.MinigameBonus);
        flourish.AddRange(
        [
            Game.StartCR(TweenRoutines.Move(maxed_T, new Vector3(0, MAXED_YOFFSET_START, 0), new Vector3(0, MAXED_YOFFSET_END, 0), MAX_MOVE_DURATION)),
            Game.StartCR(TweenRoutines.Fade(maxed_UISprite, 1, 0, MAX_FADE_DURATION, null, MAX_FADE_DELAY)),
            Game.StartCR(TweenRoutines.Bulge(maxedStarFlash_T, new Vector3(MAX_STAR_BULGE_SCALE, MAX_STAR_BULGE_SCALE, 1), MAX_STAR_BULGE_DURATION, startDelay: MAX_STAR_BULGE_DELAY)),
            Game.StartCR(TweenRoutines.Fade(maxedStarFlash_UISprite, 1, 0, MAX_STAR_FADE_DURATION, null, MAX_STAR_FADE_DELAY)),
            Game.DelayedFunction(HideFlourish, MAXED_ANIM_DURATION)!,
        ]);
    }

    void HideFlourish()
    {
        Game.StopCRs(flourish);
        maxedStarFlash_T.SetActive(false);
        // A bulge stopped midway would otherwise leave the star enlarged for the next flourish.
        maxedStarFlash_T.LocalScale = Vector3.One;
        maxed_T.SetActive(false);
    }
}
