using Emberway.Utils;

namespace Emberway;

/// <summary>The class's skill tree, and the details of the selected skill.</summary>
public sealed partial class InnerScreenPlayer
{
    const int FlashedSlots = 20;
    const int FlashedTogether = 4;

    CmpSkillSlot? selectedSlot;

    UISkillTree SkillTree_UISkillTree = null!;
    OrvCenterOnChild SkillTree_OrvCenterOnChild = null!;
    UIScrollView SkillScroll_UIScrollView = null!;
    OrvButton ResetSkillPoints_OrvButton = null!;
    UILabel SkillInfo_Name_UILabel = null!;
    UILabel SkillInfo_Desc_UILabel = null!;
    OrvLabel SkillInfo_Level_OrvLabel = null!;
    Transform SkillInfo_MaxLevel_T = null!;
    UILabel SkillInfo_RequiresParent_UILabel = null!;
    UISprite SkillInfo_Buy_UISprite = null!;
    OrvButton SkillInfo_Buy_OrvButton = null!;
    OrvLabel SkillInfo_Buy_LBL_OrvLabel = null!;
    Transform ProgressContainer_T = null!;
    UISprite ProgressFill_UISprite = null!;
    UILabel ProgressVal_UILabel = null!;

    void RefreshSkillPoints() => SkillPoints_UILabel.Text = Class.skillPoints < 1 ? "" : $"{Class.skillPoints}";

    void InitSkills()
    {
        SkillTree_UISkillTree.SetContent(DefManager.GetSkillTree(Class.classDefId)!);
        var slots = SkillTree_UISkillTree.currentSkills;
        foreach (var (index, slot) in slots.Index())
        {
            slot.selectionIndex = index;
            slot.button.Subscribe(() => HandleSkillSelection(slot.selectionIndex, slot), SoundFXType.UiSkillSelect);
            Game.DelayedFunction(index < FlashedSlots ? slot.QuickFlash : () => { }, index / FlashedTogether * FlashDelay);
        }
        SkillScroll_UIScrollView.Centering = null;
        SkillScroll_UIScrollView.ResetPosition();
        HandleSkillSelection(0, slots.FirstOrDefault());
        if (Class.invalidSkillsFlag && SkillTraining.TryReset(0))
            SkillsChanged();
        UpdateResetButton();
    }

    void UpdateResetButton() => ResetSkillPoints_OrvButton.Object.SetActive(SkillTraining.SpentPoints(Class) > 0);

    void HandleSkillSelection(int selectionIndex, CmpSkillSlot? slot)
    {
        if (slot is null)
            return;
        foreach (var other in SkillTree_UISkillTree.currentSkills)
            other.SetSelected(other.selectionIndex == selectionIndex);
        selectedSlot = slot;
        SetSkillInfo(slot);
        SkillTree_OrvCenterOnChild.CenterOn(slot.transform);
    }

    void SetSkillInfo(CmpSkillSlot? slot)
    {
        if (slot is not { skillDef: { } skill, treeNodeDef: { } node })
            return;
        var inst = slot.SkillInst;
        var maxed = inst is not null && slot.Maxed;
        (SkillInfo_Name_UILabel.Text, SkillInfo_Desc_UILabel.Text) = (skill.LocalizedName, skill.LocalizedDesc);
        SkillInfo_Buy_OrvButton.Object.SetActive(inst is not null && !maxed);
        SkillInfo_MaxLevel_T.SetActive(maxed);
        ProgressContainer_T.SetActive(inst is not null && !maxed);
        SkillInfo_RequiresParent_UILabel.Text = inst is null ? SkillTraining.Requirement(Class, node) : "";
        SkillInfo_Level_OrvLabel.label.Text =
            inst is null ? Game.TEXT("ui_common_not_learned")
            : inst.level == 0 ? ""
            : Game.TEXT("ui_common_level").Replace("{LEVEL}", $"{inst.level}");
        SkillInfo_Level_OrvLabel.Color =
            inst is null ? UILabelColorType.Red
            : maxed ? UILabelColorType.Yellow
            : UILabelColorType.White;
        ProgressVal_UILabel.Text = $"{inst?.level}/{node.MaxLevel}";
        ProgressFill_UISprite.FillAmount = (float)(inst?.level ?? 0) / node.MaxLevel;
        ShowCost(skill.costPerLevel);
    }

    void ShowCost(int cost)
    {
        var affordable = Class.skillPoints >= cost;
        SkillInfo_Buy_UISprite.Sprite = affordable ? "button_small_blue" : "button_small_grey";
        SkillInfo_Buy_LBL_OrvLabel.label.Text = $"{cost}";
        SkillInfo_Buy_LBL_OrvLabel.SetColorAndStroke(
            affordable ? UILabelColorType.White : UILabelColorType.Gray,
            affordable ? UILabelStrokeType.Blue : UILabelStrokeType.Gray
        );
    }

    void TryUpgradeSkill()
    {
        if (selectedSlot is not { SkillInst: { } skill } slot || !SkillTraining.TryUpgrade(skill))
            return;
        if (slot.Maxed)
            heroPodium?.PlayPaletteAnim(Game.Def.animPaletteDefs.yellowAnim, CLASS_ANIM_TIME);
        heroPodium?.PlayPodiumCheerAnim();
        SkillsChanged();
        slot.ExecuteUpgradeEffect();
        TweenRoutines.Pop(SkillPoints_UILabel.Transform, 0.1f, 0.1f);
        TweenRoutines.Pop(SkillInfo_Level_OrvLabel.Transform, 0.1f, 0.1f);
    }

    /// <summary>The reset may have emptied slots for battle items, which the inventory shows.</summary>
    void ResetSkillPoints() =>
        SkillTraining.AskToReset(
            () =>
            {
                InnerScreenInventory.instance.OrNone()?.RefreshUI(false);
                SkillsChanged();
            },
            onStoreRedirect: null
        );

    void SkillsChanged()
    {
        foreach (var slot in SkillTree_UISkillTree.currentSkills)
            slot.Refresh(false);
        SetSkillInfo(selectedSlot);
        RefreshSkillPoints();
        UpdateResetButton();
    }
}
