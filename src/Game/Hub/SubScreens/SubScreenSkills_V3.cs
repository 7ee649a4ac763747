/*
 * Shows the current class's skill tree and keeps track of the chosen slot. Init loads the class
 * and its tree, fills the slots, wires their clicks and selects the first one. Each selection goes
 * through HandleSkillSelection, which sets the slot that upgrading later reads. Upgrades and
 * resets change the class instance held here and then call back into the refresh methods.
 */
namespace Emberway;

/// <summary>The class's skill tree above, and below it what the chosen skill does. Points are spent here, and bought back for gold.</summary>
public sealed partial class SubScreenSkills_V3 : UIWindow
{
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
        Close_OrvButton.Subscribe(Close, SoundFXType.UiClickNegative);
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
        MarkAllSeen();
        _skillTreeDef = DefManager.GetSkillTree(_currentClassInst.classDefId)!;
        SkillTree_UISkillTree.SetContent(_skillTreeDef);
        // The index stored in the slot is the one its click handler passes on, and selection
        // compares the two. The numbering restarts whenever the tree is filled.
        foreach (var (index, slot) in _currentSkills.Index())
        {
            slot.selectionIndex = index;
            slot.button.Subscribe(() => HandleSkillSelection(index, slot, true), SoundFXType.None);
        }
        ShowTop();
        RefreshSkillPointsLabel();
        UpdateResetButton();
        // Comes after the tree, slots and labels are set up, because the reset reads the tree and
        // redraws them all. It costs nothing and clears the flag.
        if (_currentClassInst.invalidSkillsFlag)
            ConfirmedResetSkills(0, true);
        FlashCurrentSkills();
    }

    void MarkAllSeen()
    {
        // Without new skills there is nothing to change, so opening the screen causes no save
        // here.
        if (!_currentClassInst.HasNewSkills())
            return;
        foreach (var skill in _currentClassInst.GetAllSkillInstances())
            skill.isNew = false;
        PlayerManager.SavePlayerData(false);
    }

    void ShowTop()
    {
        // The tree rests wherever it is dragged; only code brings a skill to the middle.
        SkillScroll_UIScrollView.Centering = null;
        SkillScroll_UIScrollView.ResetPosition();
        // An empty tree yields a null slot, which the handler ignores.
        HandleSkillSelection(0, _currentSkills.FirstOrDefault(), false);
    }

    public void HandleSkillSelection(int selectionIndex, CmpSkillSlot? slot, bool playClickSound)
    {
        if (slot is null)
            return;
        if (playClickSound)
            Audio.PlaySound(slot.locked ? SoundFXType.UIUnitLocked : SoundFXType.UiSkillSelect);
        // Visits every slot, so the previous choice is cleared in the same pass that marks the new
        // one.
        foreach (var other in _currentSkills)
            other.SetSelected(other.selectionIndex == selectionIndex);
        RefreshSkillSlots();
        Log.Info($"[SubScreenSkills] --> User Clicked Skill of ID: {slot.skillDef?.LocalizedName}");
        selectedSlot = slot;
        SetSkillInfo(slot);
        SkillTree_OrvCenterOnChild.CenterOn(slot.transform);
    }

    /// <summary>
    /// Checks only the slot's state, not whether the points suffice; null when no slot qualifies.
    /// </summary>
    public CmpSkillSlot? GetFirstSkillSlotThatCanBeUpgraded() => _currentSkills.Find(slot => !slot.Maxed && !slot.locked);

    void RefreshSkillSlots()
    {
        foreach (var slot in _currentSkills)
            slot.Refresh(false);
    }

    void RefreshSkillPointsLabel()
    {
        CurrentPointsLabel_UILabel.Text = Game.TEXT("ui_subscreen_skills_points_available").Replace("{AMOUNT}", _currentClassInst.skillPoints.ToCommaString());
        InnerScreenPlayer_V3.instance.OrNone()?.RefreshSkillButton();
    }

    /// <summary>A shimmer runs down the tree.</summary>
    void FlashCurrentSkills()
    {
        // The integer division groups the slots by four: 0 to 3 flash at once, 4 to 7 after 0.05
        // seconds, and 16 to 19 after 0.2.
        foreach (var (index, slot) in _currentSkills.Take(FlashedSlots).Index())
            Game.DelayedFunction(slot.QuickFlash, index / FlashedTogether * FlashStep);
    }

    public override void Cleanup()
    {
        base.Cleanup();
        SkillTree_UISkillTree.Cleanup();
        selectedSlot = null;
    }
}
