/*
 * Spends skill points on the skill in the selected slot. The upgrade handler checks the slot and
 * the points, then the callback changes the class, saves it and redraws whatever depends on the
 * skills.
 */
namespace Emberway;

public sealed partial class SubScreenSkills_V3
{
    const float PitchPerLevel = 0.033f;

    public void TryUpgradeSkill()
    {
        if (selectedSlot is not { SkillInst: { skillDef: { } skill } inst, Maxed: false } slot || _currentClassInst.skillPoints < skill.costPerLevel)
            return;
        // Compares the level about to be reached: with a maximum of 5, raising level 4 plays the
        // final sound.
        if (inst.level + 1 == slot.treeNodeDef!.MaxLevel)
            Audio.PlaySound(SoundFXType.UiSkillMaxed);
        else
            Audio.PlaySound(SoundFXType.UiSkillUpgrade, inst.level * PitchPerLevel);
        UpgradeSkillRequestCallback(inst, skill);
        slot.ExecuteUpgradeEffect();
    }

    void UpgradeSkillRequestCallback(SkillInst inst, SkillDef skill)
    {
        // Points and level change before the save, so both are stored together.
        _currentClassInst.skillPoints -= skill.costPerLevel;
        inst.level++;
        inst.CreateAttributeModifiers();
        _currentClassInst.TryAddingNewSkills();
        PlayerManager.SavePlayerData(false);
        if (skill.HasAttribute(Attrib.UnlockedSuper))
            UI.QueueNewThingPopup(new PopupNewThingRequest(_currentClassInst.classDefId), UISubType.None);
        SkillsChanged();
    }

    void SkillsChanged()
    {
        Game.player.RefreshAttributes();
        Game.player.RefreshAttackChain();
        Game.player.RefreshComboAttack();
        RefreshSkillSlots();
        SetSkillInfo(selectedSlot);
        RefreshSkillPointsLabel();
        UpdateResetButton();
    }
}
