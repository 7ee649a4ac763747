/*
 * Shows the current class's skills and lets the player select, upgrade and reset them. Init builds
 * the tree through UISkillTree, numbers the slots and selects the first one; each later click goes
 * through HandleSkillSelection, which stores selectedSlot and fills the details. Upgrades and
 * resets are carried out by SkillTraining, and SkillsChanged then redraws what depends on levels
 * or points. A slot without a SkillInst is locked, one at level 0 is open but not learnt.
 */
using static Emberway.ThingLooks;

namespace Emberway;

/// <summary>The class's skill tree, and below it the details of the selected skill. Skill points are spent here, and can be reset for gold.</summary>
public sealed class SubScreenSkills_V3 : UIWindow
{
    /// <summary>
    /// Only the first 20 slots flash, in groups of 4 that start 0.05 apart.
    /// </summary>
    const int FlashedSlots = 20;
    const int FlashedTogether = 4;
    const float FlashStep = 0.05f;

    OrvCenterOnChild SkillTree_OrvCenterOnChild = null!;
    UIScrollView SkillScroll_UIScrollView = null!;
    UILabel CurrentPointsLabel_UILabel = null!;
    OrvButton Close_OrvButton = null!;

    CharacterClassInst _currentClassInst = null!;
    SkillTreeDef _skillTreeDef = null!;

    public static SubScreenSkills_V3? instance;

    public UISkillTree SkillTree_UISkillTree = null!;
    public CmpSkillSlot? selectedSlot;

    List<CmpSkillSlot> _currentSkills => SkillTree_UISkillTree.currentSkills;

    protected override void OnMade()
    {
        transInPos = transOutPos = UIPosition.BottomCenter;
        Close_OrvButton.Subscribe(Close);
        UpgradeButton_OrvButton.Subscribe(TryUpgradeSkill);
        ResetButton_OrvButton.Subscribe(ResetSkillPoints);
    }

    public override void Init()
    {
        base.Init();
        instance = this;
        InitSkills();
    }

    void InitSkills()
    {
        _currentClassInst = PlayerManager.CurrentClassInst!;
        // Clears the new marks as soon as the window opens, whether or not the player selects
        // those skills.
        MarkAllSeen();
        _skillTreeDef = DefManager.GetSkillTree(_currentClassInst.classDefId)!;
        SkillTree_UISkillTree.SetContent(_skillTreeDef);
        foreach (var (index, slot) in _currentSkills.Index())
        {
            // SetContent has already sorted the slots, so the index follows the visual order.
            // HandleSkillSelection compares it to find the selected slot, and sorting again later
            // would break that match.
            slot.selectionIndex = index;
            slot.button.Subscribe(() => HandleSkillSelection(index, slot, true), SoundFXType.None);
        }
        ShowTop();
        RefreshSkillPointsLabel();
        UpdateResetButton();
        // Skills that no longer fit the tree are reset at no cost. This comes after ShowTop, so
        // that SkillsChanged has a selected slot whose details it can redraw.
        if (_currentClassInst.invalidSkillsFlag && SkillTraining.TryReset(0))
            SkillsChanged();
        FlashCurrentSkills();
    }

    void MarkAllSeen()
    {
        // Without new skills there is nothing to change, which spares a save on each opening.
        if (!_currentClassInst.HasNewSkills())
            return;
        foreach (var skill in _currentClassInst.GetAllSkillInstances())
            skill.isNew = false;
        PlayerManager.SavePlayerData(toCloud: false);
    }

    void ShowTop()
    {
        // The tree stays where it was dragged; only code centres it on a skill.
        SkillScroll_UIScrollView.Centering = null;
        SkillScroll_UIScrollView.ResetPosition();
        // Selects without a click sound, as the player hasn't tapped anything. An empty tree gives
        // null, which the selection ignores.
        HandleSkillSelection(0, _currentSkills.FirstOrDefault(), false);
    }

    public void HandleSkillSelection(int selectionIndex, CmpSkillSlot? slot, bool playClickSound)
    {
        if (slot is null)
            return;
        if (playClickSound)
            Audio.PlaySound(slot.locked ? SoundFXType.UIUnitLocked : SoundFXType.UiSkillSelect);
        // Visits all slots, so the previous selection is cleared in the same pass that sets the
        // new one.
        foreach (var other in _currentSkills)
            other.SetSelected(other.selectionIndex == selectionIndex);
        RefreshSkillSlots();
        Log.Info($"[SubScreenSkills] --> User Clicked Skill of ID: {slot.skillDef?.LocalizedName}");
        selectedSlot = slot;
        SetSkillInfo(slot);
        SkillTree_OrvCenterOnChild.CenterOn(slot.transform);
    }

    /// <summary>
    /// Takes the first match in visual order, or null. Skill points aren't checked, so the player
    /// may still be unable to pay for it.
    /// </summary>
    public CmpSkillSlot? GetFirstSkillSlotThatCanBeUpgraded() => _currentSkills.Find(slot => !slot.Maxed && !slot.locked);

    void RefreshSkillSlots()
    {
        foreach (var slot in _currentSkills)
            slot.Refresh(false);
    }

    void RefreshSkillPointsLabel()
    {
        // The player screen's skill button is refreshed along with the label, if that screen
        // exists.
        CurrentPointsLabel_UILabel.Text = Game.TEXT("ui_subscreen_skills_points_available").Replace("{AMOUNT}", _currentClassInst.skillPoints.ToCommaString());
        InnerScreenPlayer_V3.instance.OrNone()?.RefreshSkillButton();
    }

    /// <summary>Flashes the skills from top to bottom.</summary>
    void FlashCurrentSkills()
    {
        // The integer division makes the groups: slots 0 to 3 flash at 0, slots 4 to 7 at 0.05,
        // and slots 16 to 19 at 0.2.
        foreach (var (index, slot) in _currentSkills.Take(FlashedSlots).Index())
            Game.DelayedFunction(slot.QuickFlash, index / FlashedTogether * FlashStep);
    }

    public override void Cleanup()
    {
        base.Cleanup();
        SkillTree_UISkillTree.Cleanup();
        // The slot belongs to the tree that was just cleaned up, so it must not be used for an
        // upgrade any more.
        selectedSlot = null;
    }

    // The details of the selected skill: its effect, its level, and what it requires.

    UISprite SkillIcon_UISprite = null!;
    UISprite SkillFrame_UISprite = null!;
    UISprite SkillLevelFrame_UISprite = null!;
    OrvLabel SkillLevelLabel_OrvLabel = null!;
    OrvLabel SkillLevelRatio_OrvLabel = null!;
    Transform LockFade_T = null!;
    UILabel LockLevelLabel_UILabel = null!;
    UILabel TitleLabel_UILabel = null!;
    UILabel DescriptionLabel_UILabel = null!;
    UILabel NextLabel_UILabel = null!;
    UILabel RequirementLabel_UILabel = null!;
    UISprite UpgradeButton_UISprite = null!;
    OrvLabel EquipLabel_OrvLabel = null!;
    Transform UpgradeCorner_T = null!;

    public OrvButton UpgradeButton_OrvButton = null!;

    void SetSkillInfo(CmpSkillSlot? slot)
    {
        // With no slot, or one without its definitions, the details stay as they are.
        if (slot is not { skillDef: { } skill, treeNodeDef: { } node })
            return;
        var inst = slot.SkillInst;
        var maxed = inst is not null && slot.Maxed;
        SkillIcon_UISprite.Sprite = skill.Sprite;
        SkillFrame_UISprite.Sprite = maxed ? "frame_skill_max" : "frame_skill";
        (TitleLabel_UILabel.Text, DescriptionLabel_UILabel.Text) = (skill.LocalizedName, skill.LocalizedDesc);
        // The next level's effect is shown only between the first level and the last; a skill at
        // level 0 shows just its description.
        NextLabel_UILabel.Text = inst is { level: > 0 } && !maxed ? inst.NextString : "";
        // Only a locked skill names what it requires.
        RequirementLabel_UILabel.Text = inst is null ? SkillTraining.Requirement(_currentClassInst, node) : "";
        LockFade_T.SetActive(inst is null);
        LockLevelLabel_UILabel.Text = LevelText(node.requiredLevel);
        ShowLevel(inst, node, maxed);
        UpgradeButton_OrvButton.Object.SetActive(inst is not null && !maxed);
        ShowCost(skill.costPerLevel);
    }

    void ShowLevel(SkillInst? inst, SkillTreeNodeDef node, bool maxed)
    {
        SkillLevelFrame_UISprite.Object.SetActive(inst is not null);
        SkillLevelFrame_UISprite.Sprite = maxed ? "frame_skill_cost_max" : "frame_skill_cost";
        // A locked skill gives an empty text here, inside the frame that was hidden above.
        SkillLevelLabel_OrvLabel.label.Text = $"{inst?.level}";
        SkillLevelLabel_OrvLabel.Color = maxed ? UILabelColorType.Yellow : UILabelColorType.White;
        if (inst is { level: > 0 })
        {
            UI.SetLevelLabel(SkillLevelRatio_OrvLabel, inst.level, node.MaxLevel);
            return;
        }
        SkillLevelRatio_OrvLabel.label.Text = Game.TEXT("ui_common_not_learned");
        SkillLevelRatio_OrvLabel.SetColorAndStroke(UILabelColorType.Red, UILabelStrokeType.Red);
    }

    void ShowCost(int cost)
    {
        // Having exactly the cost is enough: 2 points pay for a cost of 2. This only changes the
        // looks; a press on the grey button still reaches TryUpgradeSkill.
        var affordable = _currentClassInst.skillPoints >= cost;
        UpgradeButton_UISprite.Sprite = affordable ? "button_small_blue" : "button_small_grey";
        UpgradeCorner_T.SetActive(affordable);
        EquipLabel_OrvLabel.label.Text = $"{cost}";
        EquipLabel_OrvLabel.SetColorAndStroke(
            affordable ? UILabelColorType.White : UILabelColorType.Gray,
            affordable ? UILabelStrokeType.Blue : UILabelStrokeType.Gray
        );
    }

    public void TryUpgradeSkill()
    {
        // A locked skill or a refused upgrade leaves the window unchanged. On success the level is
        // already raised when the views are redrawn.
        if (selectedSlot is not { SkillInst: { } skill } slot || !SkillTraining.TryUpgrade(skill))
            return;
        SkillsChanged();
        slot.ExecuteUpgradeEffect();
    }

    /// <summary>
    /// Also runs when a reset has succeeded. The selection is kept, so the details show the same
    /// skill in its new state.
    /// </summary>
    void SkillsChanged()
    {
        RefreshSkillSlots();
        SetSkillInfo(selectedSlot);
        RefreshSkillPointsLabel();
        UpdateResetButton();
    }

    // Resetting costs gold: the class loses all skills and gets its points back.

    OrvButton ResetButton_OrvButton = null!;

    /// <summary>
    /// Points in skills that the class was given don't count, so the button stays hidden while
    /// there are only those.
    /// </summary>
    void UpdateResetButton() => ResetButton_OrvButton.Object.SetActive(SkillTraining.SpentPoints(_currentClassInst) > 0);

    /// <summary>
    /// SkillsChanged runs only after a successful reset; Close runs when the player goes to the
    /// shop for gold instead.
    /// </summary>
    public void ResetSkillPoints() => SkillTraining.AskToReset(SkillsChanged, Close);

    [StaticReset]
    internal static void ResetStatics() => instance = null;
}
