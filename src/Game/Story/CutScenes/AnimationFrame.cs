/*
 * Starts an animation on the player that the figure has: the hero's display first, then an
 * interface prop, otherwise the world animator. ForceEnd brings the figure to the clip's final
 * picture when an act is cut short.
 */
namespace Emberway;

/// <summary>Plays a clip on the figure.</summary>
public class AnimationFrame() : CutSceneKeyFrame(CutsceneKeyFrameType.Animation)
{
    public string animName = "";

    public override float EndTime() => timeStamp + duration;

    /// <summary>
    /// A zero or negative factor becomes the smallest positive float, so it ends up above zero.
    /// </summary>
    public override void Validate() => speedFactor = Math.Max(speedFactor, float.Epsilon);

    public override void PerformAction(CutSceneComponentCache? cache)
    {
        if (cache?.displayPlayer is { } hero)
            hero.SetDisplayData(PlayerManager.displayData, animName, 1, ignoreAlt: true, stopPaletteAnim: true);
        else if (cache?.uiPropDef is { } prop)
            PlayInInterface(cache, prop);
        else
            cache?.orvAnimator?.PlayAnimationName(animName, true);
    }

    void PlayInInterface(CutSceneComponentCache cache, UIPropDef prop)
    {
        // A name that the prop doesn't list plays nothing.
        if (!prop.mixedLookup.TryGetValue(animName, out var driver))
            return;
        if (driver == UIAnimator.Legacy)
            cache.legacyUIAnimator?.PlayAnimation(prop.legacyLookup[animName]);
        else
            cache.uiOrvAnimator?.PlayAnimationName(animName, true);
    }

    /// <summary>Shows the last frame of a clip that doesn't loop.</summary>
    public override void ForceEnd(CutSceneComponentCache? cache)
    {
        // The clip has to be started first, because the checks below read the animator's current
        // clip; one of 8 frames is then set to frame 7.
        PerformAction(cache);
        if (cache?.orvAnimator is { clip: { loop: false } clip } animator)
            animator.SetFrame(clip.FrameLength - 1);
        if (cache?.uiOrvAnimator is { clip: { loop: false } shown } inInterface)
            inInterface.SetFrame(shown.FrameLength - 1);
    }
}
