/*
 * Fills the detail panel for the chosen skill slot. SetSkillInfo reads the skill, its tree node
 * and the slot's skill instance, and tells three cases apart: without an instance the skill is
 * locked, below its limit it can be raised, and at the limit it is maxed. ShowLevel, ShowCost and
 * Requirement supply the parts, the last two by the points and level of the current class.
 */
using static Emberway.ThingLooks;

namespace Emberway;

/// <summary>What the chosen skill does, how far it has come, and what it waits for.</summary>
public sealed partial class SubScreenSkills_V3
{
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
        // No slot, or one without a skill or node, leaves the panel showing what it did before.
        if (slot is not { skillDef: { } skill, treeNodeDef: { } node })
            return;
        var inst = slot.SkillInst;
        var maxed = inst is not null && slot.Maxed;
        SkillIcon_UISprite.Sprite = skill.Sprite;
        SkillFrame_UISprite.Sprite = maxed ? "frame_skill_max" : "frame_skill";
        (TitleLabel_UILabel.Text, DescriptionLabel_UILabel.Text) = (skill.LocalizedName, skill.LocalizedDesc);
        // The text for the next level needs a level to build on: level 3 of 5 shows it, while
        // level 0 and level 5 leave it empty.
        NextLabel_UILabel.Text = inst is { level: > 0 } && !maxed ? inst.NextString : "";
        RequirementLabel_UILabel.Text = inst is null ? Requirement(node) : "";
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
        SkillLevelLabel_OrvLabel.label.Text = $"{inst?.level}";
        SkillLevelLabel_OrvLabel.Color = maxed ? UILabelColorType.Yellow : UILabelColorType.White;
        // Fails for a missing instance as well as for level 0, so both read as not learned. At
        // level 0 the level frame still shows, with a 0 in it.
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
        // Having exactly the cost is enough. The result changes only the looks here: the button
        // stays visible without the points.
        var affordable = _currentClassInst.skillPoints >= cost;
        UpgradeButton_UISprite.Sprite = affordable ? "button_small_yellow" : "button_small_grey";
        UpgradeCorner_T.SetActive(affordable);
        EquipLabel_OrvLabel.label.Text = Game.TEXT("ui_common_skill_points").Replace("{VALUE}", $"{cost}");
        EquipLabel_OrvLabel.SetColorAndStroke(affordable ? UILabelColorType.White : UILabelColorType.Gray, affordable ? UILabelStrokeType.Brown : UILabelStrokeType.Gray);
    }

    /// <summary>The class's level comes first, then the parent's.</summary>
    string Requirement(SkillTreeNodeDef node)
    {
        // A class at level 4 gets the level text for a node that needs 10. From level 10 on the
        // parent is named instead, or nothing if the node has none.
        if (_currentClassInst.level < node.requiredLevel)
            return Game.TEXT("ui_common_reqlevel").Replace("{LEVEL}", $"{node.requiredLevel}");
        if (DefManager.GetSkillDef(node.parentSkillDefId) is not { } parent)
            return "";
        return Game.TEXT("ui_skills_requies_parent").Replace("{SKILL_NAME}", parent.LocalizedName).Replace("{LEVEL}", $"{node.parentSkillRequiredLevel}");
    }
}
