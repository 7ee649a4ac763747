/*
 * Shows one plate and records what stepping on it means. Switch calls Init for each plate in use,
 * then Tick in every step, and finally either SteppedOnSwitch or Disable. The plate itself doesn't
 * test for the hero: canPress and hidden are read by Switch, which also clears canPress. The
 * result goes to the shared SwitchNC as correctChoice or wrongChoice.
 */
namespace Emberway;

/// <summary>One plate of a switch.</summary>
public sealed class VisualSwitch(LanePosition lanePosition, Transform transform, SpriteRenderer renderer, OrvAnimator animator, PaletteRenderer paletteRenderer)
{
    const string ANIM_ACTIVE = "ANIM_ACTIVE";
    const string ANIM_DISABLED = "ANIM_DISABLED";
    const string ANIM_PRESS_CORRECT = "ANIM_PRESS_CORRECT";
    const string ANIM_PRESS_WRONG = "ANIM_PRESS_WRONG";

    static readonly string[] animationKeys = [ANIM_ACTIVE, ANIM_DISABLED, ANIM_PRESS_CORRECT, ANIM_PRESS_WRONG];

    public readonly LanePosition lanePosition = lanePosition;
    public readonly Transform transform = transform;

    SwitchDef currentDef = null!;
    SwitchClips switchClips = null!;
    SwitchNC nodeCmp = null!;

    public bool canPress;
    public bool hidden;

    public void Init(SwitchDef def, SwitchClips clips, SwitchNC component)
    {
        (currentDef, switchClips, nodeCmp, canPress) = (def, clips, component, true);
        // Play does nothing for a missing clip, so without this a plate with no active clip would
        // keep showing its previous sprite.
        renderer.Sprite = null;
        SetActive(true);
        // The plate's renderer and animator are reused, so the old callback and clips must go
        // before new ones are added.
        animator.onFinished = null;
        animator.ClearClips();
        animator.AddClipsIfNotNull(animationKeys, [clips.activeClip, clips.disabledClip, clips.pressCorrectClip, clips.pressWrongClip]);
        paletteRenderer.SetPalette(def.normalPalette, def.palleteVariation);
        Play(clips.activeClip, ANIM_ACTIVE);
    }

    public void SetActive(bool active)
    {
        transform.Object.SetActive(active);
        // Kept in step with the object's active state, so that Switch can skip the plate.
        hidden = !active;
    }

    /// <summary>
    /// Needs Init to have set currentDef, which is why Switch doesn't call it on hidden plates.
    /// </summary>
    public void Tick() => Game.SetSortOrderDepending(renderer, transform, currentDef.sortOrderOffset);

    public void Disable() => Play(switchClips.disabledClip, ANIM_DISABLED);

    public bool IsCorrectLane() =>
        lanePosition switch
        {
            LanePosition.LeftLane => nodeCmp.leftLaneCorrect,
            LanePosition.CenterLane => nodeCmp.centerLaneCorrect,
            LanePosition.RightLane => nodeCmp.rightLaneCorrect,
            _ => false,
        };

    public void SteppedOnSwitch()
    {
        var correct = IsCorrectLane();
        // A wrong lane has the negative sound even if an override is set; the override replaces
        // only the positive sound, and None means no override.
        if (!nodeCmp.isSilent)
            Audio.PlaySound(
                !correct ? SoundFXType.BattleSwitchNegative
                : nodeCmp.positiveSoundOverride == SoundFXType.None ? SoundFXType.BattleSwitchPositive
                : nodeCmp.positiveSoundOverride
            );
        if (!correct)
        {
            // The choice is recorded only if the clip exists, because Play returns whether there
            // was one. The |= always runs Play and keeps a choice that was already true.
            nodeCmp.wrongChoice |= Play(switchClips.pressWrongClip, ANIM_PRESS_WRONG);
            return;
        }
        nodeCmp.correctChoice |= Play(switchClips.pressCorrectClip, ANIM_PRESS_CORRECT);
        // Only a correct step gets here, so a wrong plate never counts towards the secret.
        if (nodeCmp.secretType != SessionSecretType.None)
            SessionSecretDefs.IncrementType(nodeCmp.secretType, transform, currentDef.sessUIOffset, 1);
    }

    /// <summary>
    /// Returns true if there was a clip to play; the caller uses this to record the choice.
    /// </summary>
    bool Play(OrvAnimationClip? clip, string key)
    {
        if (clip is not null)
            animator.PlayAnimationName(key, true);
        return clip is not null;
    }
}
