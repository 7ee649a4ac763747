/*
 * Gives road objects a shared way to notice a tap and answer it. A subclass calls SetUp with its
 * clips, asks IsTapped in a step and calls AnswerTap to play the reaction. At an outpost a TapMark
 * points at the object, and taps count only while the hero rests there.
 */
namespace Emberway;

/// <summary>An object on the road that reacts to a tap with its own animation.</summary>
public abstract class TappableThing : WorldThing
{
    const float OffScreenMargin = 1;
    const string ANIM_IDLE = "ANIM_IDLE";
    const string ANIM_ON_CLICK = "ANIM_ON_CLICK";
    const string ANIM_AFTER_CLICK = "ANIM_AFTER_CLICK";

    static readonly string[] animationKeys = [ANIM_IDLE, ANIM_ON_CLICK, ANIM_AFTER_CLICK];

    TapMark TapMark_TapMark = null!;

    protected bool dead;
    bool atOutpost;
    bool answers;
    bool settles;

    public override bool IsGone => dead;

    protected void SetUp(
        NodeComponent placedBy,
        OrvAnimationClip? idle,
        OrvAnimationClip? onClick,
        OrvAnimationClip? afterClick,
        Palette? palette,
        int variation,
        WorldSortingLayers layer
    )
    {
        dead = false;
        // Read once from the node of the section that placed the object; without a section or node
        // it counts as not at an outpost.
        atOutpost = placedBy.visualMapSection.OrNone()?.currentNode?.nodeType == MapNodeType_NOT_USED.Outpost;
        (answers, settles) = (onClick is not null, afterClick is not null);
        Bind();
        // Makes the mark forget taps from an earlier use and hides it until Tick shows it.
        TapMark_TapMark.Restart();
        Renderer_SpriteRenderer.SortingLayer = layer.ToSortingLayer();
        ApplyAppearance(animationKeys, [idle, onClick, afterClick], palette, variation);
        if (idle is not null)
            Renderer_OrvAnimator.PlayAnimationName(ANIM_IDLE);
        CastShadow();
    }

    public override void Tick(float dt)
    {
        dead = IsBelowScreen(OffScreenMargin);
        if (atOutpost)
            TapMark_TapMark.Tick(dt, Renderer_SpriteRenderer);
    }

    /// <summary>True for a tap in this step. While the hero is still running towards an outpost, or leaving it, taps swing the weapon instead.</summary>
    protected bool IsTapped()
    {
        if (!Game.RunGoesOn)
            return false;
        if (atOutpost && Game.player.OrNone() is not { IsResting: true })
            return false;
        // && binds tighter than ||: a missing touch is enough to refuse, while IsMeant matters
        // only at an outpost. It must be asked in the step of the tap itself.
        if (!IsTouched() || atOutpost && !TapMark_TapMark.IsMeant)
            return false;
        TapMark_TapMark.NoteTap();
        return true;
    }

    protected void AnswerTap()
    {
        // Without a click clip there is no reaction at all, even if an after-click clip exists.
        if (!answers)
            return;
        // With an after-click clip, Settle follows when the click clip ends; otherwise the click
        // clip is the last thing played.
        if (settles)
            PlayThen(ANIM_ON_CLICK, Settle, true);
        else
            Renderer_OrvAnimator.PlayAnimationName(ANIM_ON_CLICK, true);
    }

    void Settle()
    {
        // Cleared first, so the end of the after-click clip doesn't start Settle again.
        Renderer_OrvAnimator.onFinished = null;
        Renderer_OrvAnimator.PlayAnimationName(ANIM_AFTER_CLICK);
    }
}
