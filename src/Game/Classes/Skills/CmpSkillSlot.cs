/*
 * Draws one node of a skill tree from its node definition, its skill definition and the class that
 * may have learnt it. Spawn clears the slot, SetContent supplies the data, and Refresh derives
 * lock, frame, level, glows and line from the current skill instance. For an upgrade,
 * ExecuteUpgradeEffect starts an animation whose end calls UpgradeAnimFinished; that refreshes the
 * slot and, at the highest level, plays a flourish. Destroy hands the slot to a pool.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>A skill in the skill tree, with effects for a new skill and for the highest level.</summary>
public sealed class CmpSkillSlot : OrvCmp
{
    public const string cmpName = "CmpSkillSlot";

    const float QuickFlashAlpha = 0.8f;
    const float QuickFlashTime = 0.3f;
    const float LevelFlashTime = 0.2f;

    UISprite CmpSkillSlot_UISprite = null!;
    OrvButton CmpSkillSlot_OrvButton = null!;
    UISprite icon_UISprite = null!;
    Transform selectedFrame_T = null!;
    Transform lock_T = null!;
    OrvLabel levelVal_OrvLabel = null!;
    UISprite levelBG_UISprite = null!;
    OrvUIAnim upgradeAnim_OrvUIAnim = null!;
    Transform new_Icon_T = null!;
    Transform abilityUnderlayGlow_T = null!;
    Transform superUnderlayGlow_T = null!;
    UISprite bgFlash_UISprite = null!;

    public SkillTreeNodeDef? treeNodeDef;
    public SkillDef? skillDef;
    public CharacterClassInst? classInst;
    /// <summary>
    /// Set by Refresh; true while the class has no instance of this skill.
    /// </summary>
    public bool locked;

    /// <summary>The index in reading order, set by the owner.</summary>
    public int selectionIndex;

    /// <summary>The line to the skill that unlocks this one.</summary>
    public CmpLine? line;
    /// <summary>
    /// The other end of the line, read by UpdateLine.
    /// </summary>
    public Transform? to;

    /// <summary>The owner sets the button's action.</summary>
    public OrvButton button => CmpSkillSlot_OrvButton;

    /// <summary>
    /// Looked up at each call, so it follows changes in the class; null when no content is set or
    /// the skill is not learnt.
    /// </summary>
    public SkillInst? SkillInst => skillDef is null ? null : classInst?.GetSkillInstance(skillDef.id);

    /// <summary>
    /// A skill that is not learnt counts as level 0. Without a node the comparison is with null and
    /// gives false.
    /// </summary>
    public bool Maxed => (SkillInst?.level ?? 0) >= treeNodeDef?.MaxLevel;

    /// <summary>
    /// Destroy gives slots to a pool, so data, animation, flash, flourish and selection are all
    /// reset here before the slot is used.
    /// </summary>
    public static CmpSkillSlot Spawn(Transform parent, float x, float y)
    {
        var slot = UIComponents.ObjFromTemplate<CmpSkillSlot>(cmpName, parent)!;
        slot.upgradeAnim_OrvUIAnim.onAnimationFinished = slot.UpgradeAnimFinished;
        slot.button.Subscribe(null);
        (slot.treeNodeDef, slot.skillDef, slot.classInst, slot.line, slot.to) = (null, null, null, null, null);
        slot.transform.LocalPosition = new Vector3(x, y, 0);
        slot.upgradeAnim_OrvUIAnim.Object.SetActive(false);
        slot.bgFlash_UISprite.Alpha = 0;
        slot.HideFlourish();
        slot.SetSelected(false);
        return slot;
    }

    public void SetContent(SkillTreeNodeDef node, SkillDef skill, CharacterClassInst? character)
    {
        (treeNodeDef, skillDef, classInst) = (node, skill, character);
        Refresh(false);
    }

    /// <param name="flashLevel">True when the level has just risen.</param>
    public void Refresh(bool flashLevel)
    {
        // Nothing can be drawn before SetContent has supplied both definitions.
        if (treeNodeDef is null || skillDef is null)
            return;
        var inst = SkillInst;
        locked = inst is null;
        lock_T.SetActive(locked);
        line?.SetOpen(!locked);
        ShowLevel(inst, flashLevel);
        icon_UISprite.Sprite = skillDef.Sprite;
        icon_UISprite.Color = CmpSkillSlot_UISprite.Color = locked ? Colors.DISABLED_COLOR : Colors.NORMAL_COLOR;
        CmpSkillSlot_UISprite.Sprite = !locked && Maxed ? "frame_skill_max" : "frame_skill";
        // A skill still to be learnt glows like a new one. The instance is read only when the slot
        // is not locked, which means that it exists.
        var fresh = locked || inst!.isNew;
        // A negative id means that the node grants no ability.
        var teaches = treeNodeDef.grantAbilityDefId >= 0;
        abilityUnderlayGlow_T.SetActive(fresh && teaches);
        // The ability glow takes precedence, so the two glows are never switched on together here.
        superUnderlayGlow_T.SetActive(fresh && !teaches && skillDef.bonusAttribs.Any(bonus => bonus.attribute == Attrib.UnlockedSuper));
        new_Icon_T.SetActive(inst?.isNew == true);
    }

    void ShowLevel(SkillInst? inst, bool flash)
    {
        // The number is left out for skills with a single level, where it would tell nothing.
        // Level 2 of 5 shows 2; a locked skill has no level, and the comparison gives false.
        var shown = inst?.level >= 1 && treeNodeDef!.MaxLevel != 1;
        var maxed = inst is not null && Maxed;
        levelVal_OrvLabel.Object.SetActive(shown);
        levelBG_UISprite.Sprite = maxed ? "frame_skill_cost_max" : "frame_skill_cost";
        levelVal_OrvLabel.label.Text = $"{inst?.level}";
        levelVal_OrvLabel.SetColorAndStroke(
            maxed ? UILabelColorType.Yellow : UILabelColorType.White,
            maxed ? UILabelStrokeType.Brown : UILabelStrokeType.Black
        );
        // A hidden label is not flashed, so a skill with one level rises without this effect.
        if (shown && flash)
            TweenRoutines.FlashNPopText(levelVal_OrvLabel, LevelFlashTime);
    }

    public void SetSelected(bool active)
    {
        selectedFrame_T.SetActive(active);
        // Selecting a learnt skill counts as having seen it, so its mark is cleared in the
        // instance and later refreshes leave the icon off.
        if (active && SkillInst is { } inst)
            inst.isNew = false;
        new_Icon_T.SetActive(false);
    }

    public void QuickFlash() => Game.StartCR(TweenRoutines.Fade(bgFlash_UISprite, 0, QuickFlashAlpha, QuickFlashTime, UI.curves.flashCurve));

    /// <summary>The new level is shown after the animation.</summary>
    public void ExecuteUpgradeEffect() => upgradeAnim_OrvUIAnim.Object.SetActive(true);

    public void UpdateLine()
    {
        // Both ends are local positions, so this slot and the other end must share the parent
        // space of the line. Call this again after either of them moves.
        if (line is not null && to.Exists())
            line.SetPositionAndAngle(transform.LocalPosition.Vec2(), to.LocalPosition.Vec2());
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, cmpName);
    }

    // For the highest level: a banner rises out of the node, then a star bulges and fades.

    const float MAXED_YOFFSET_START = -7.5f;
    /// <summary>
    /// The banner travels 18 units upwards, from -7.5 to 10.5.
    /// </summary>
    const float MAXED_YOFFSET_END = 10.5f;
    const float MAX_MOVE_DURATION = 0.7f;
    const float MAX_FADE_DELAY = 0.5f;
    /// <summary>
    /// Counted after the delay: the fade ends at 0.5 + 0.33 = 0.83 seconds, a little after the
    /// movement ends at 0.7.
    /// </summary>
    const float MAX_FADE_DURATION = 0.33f;
    const float MAX_STAR_BULGE_SCALE = 1.2f;
    const float MAX_STAR_BULGE_DELAY = 0.95f;
    const float MAX_STAR_BULGE_DURATION = 0.15f;
    /// <summary>
    /// The star starts to fade when its bulge is over: 0.95 + 0.15 = 1.1 seconds.
    /// </summary>
    const float MAX_STAR_FADE_DELAY = 1.1f;
    const float MAX_STAR_FADE_DURATION = 0.22f;
    /// <summary>
    /// Must cover the longest part, the star's fade, which ends at 1.1 + 0.22 = 1.32 seconds. A
    /// longer delay or duration above needs a longer value here, or HideFlourish cuts it off.
    /// </summary>
    const float MAXED_ANIM_DURATION = 1.32f;

    /// <summary>
    /// The running parts of the flourish, including the delayed call that ends it, kept so that
    /// HideFlourish can stop them together.
    /// </summary>
    readonly List<Routine> flourish = [];

    Transform maxed_T = null!;
    UISprite maxed_UISprite = null!;
    Transform maxedStarFlash_T = null!;
    UISprite maxedStarFlash_UISprite = null!;

    void UpgradeAnimFinished()
    {
        // Switched off so that ExecuteUpgradeEffect can activate it again for the next level.
        upgradeAnim_OrvUIAnim.Object.SetActive(false);
        Refresh(true);
        if (!Maxed)
            return;
        // Stops a flourish that is still running and restores the star's scale, so that two of
        // them do not move the same objects.
        HideFlourish();
        maxedStarFlash_T.SetActive(true);
        maxed_T.SetActive(true);
        Audio.PlaySound(SoundFXType.MinigameBonus);
        flourish.AddRange([
            Game.StartCR(TweenRoutines.Move(maxed_T, new Vector3(0, MAXED_YOFFSET_START, 0), new Vector3(0, MAXED_YOFFSET_END, 0), MAX_MOVE_DURATION)),
            Game.StartCR(TweenRoutines.Fade(maxed_UISprite, 1, 0, MAX_FADE_DURATION, null, MAX_FADE_DELAY)),
            Game.StartCR(
                TweenRoutines.Bulge(
                    maxedStarFlash_T,
                    new Vector3(MAX_STAR_BULGE_SCALE, MAX_STAR_BULGE_SCALE, 1),
                    MAX_STAR_BULGE_DURATION,
                    startDelay: MAX_STAR_BULGE_DELAY
                )
            ),
            Game.StartCR(TweenRoutines.Fade(maxedStarFlash_UISprite, 1, 0, MAX_STAR_FADE_DURATION, null, MAX_STAR_FADE_DELAY)),
            Game.DelayedFunction(HideFlourish, MAXED_ANIM_DURATION)!,
        ]);
    }

    /// <summary>
    /// Serves as the reset in Spawn, before a new flourish, and as its normal end.
    /// </summary>
    void HideFlourish()
    {
        Game.StopCRs(flourish);
        maxedStarFlash_T.SetActive(false);
        // A bulge stopped halfway would leave the star enlarged.
        maxedStarFlash_T.LocalScale = Vector3.One;
        maxed_T.SetActive(false);
    }
}
