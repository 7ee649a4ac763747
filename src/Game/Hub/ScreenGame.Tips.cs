namespace Emberway;

/// <summary>Tips for the first ability, weapon and skill: each leads the player from the hero's tab to the sub-screen and shows what to tap.</summary>
public sealed partial class ScreenGame
{
    const int SkillTipLevel = 3;

    void TryShowingTips()
    {
        // Loot that didn't fit into the inventory is sorted first; the tip follows when the hub opens next.
        if (Game.InTutorial || PlayerManager.UnclaimedLoot.Count > 0 || PlayerManager.CurrentClassInst is not { } hero)
            return;
        if (PopupNewThing.WaitsFor(subType) || UI.PopupRequests.Count > 0)
        {
            Routines.Start(TipsAfterNewsCR(), Object);
            return;
        }
        var tips = Game.Def.SeenFlags;
        if (!SeenFlags.HasSeen(SeenFlag.firstAbility) && hero.HasNewAbilities())
            ShowTip(SeenFlag.firstAbility, tips.firstAbility, "Ability1Button", UISubType.SubScreenAbilities_V3, PointAtEquip, PointAtFirstSlot);
        else if (!SeenFlags.HasSeen(SeenFlag.firstGear) && InnerScreenPlayer_V3.BestWeaponToBuy() is not null)
            ShowTip(SeenFlag.firstGear, tips.firstGear, "WeaponButton", UISubType.SubScreenGear_V3, PointAtBetterWeapon);
        else if (!SeenFlags.HasSeen(SeenFlag.firstSkill) && hero.skillPoints >= 1 && PlayerManager.PlayerLevel >= SkillTipLevel && !HasSpentPoints())
            ShowTip(SeenFlag.firstSkill, tips.firstSkill, "SkillButton", UISubType.SubScreenSkills_V3, PointAtSkill);
        else if (!TryTeaching())
            TryShowingRaidPopup();
    }

    /// <summary>True when the player has already learnt a skill with any class, and so needs no tip about it.</summary>
    static bool HasSpentPoints() =>
        PlayerManager
            .AllClassInstances()
            .Exists(hero =>
                DefManager.GetSkillTree(hero.classDefId) is { } tree
                && hero.GetAllSkillInstances().Exists(skill => skill.level > 0 && tree.GetNodeDef(skill.skillDefId) is { totalSkillPoints: > 0 })
            );

    /// <summary>Waits until all announcements are closed. If the player has opened another view by then, the tip waits for the next visit.</summary>
    IEnumerator TipsAfterNewsCR()
    {
        yield return null;
        var tab = selectedInnerScreen;
        yield return Wait.While(() => PopupNewThing.WaitsFor(subType) || UI.IsBusyWithPopups());
        if (!UI.IsShowingSubscreen() && selectedInnerScreen == tab)
            TryShowingTips();
    }

    /// <summary>The tip is marked as seen before it opens, so that it never comes twice.</summary>
    /// <param name="steps">Return the target of each stage in the sub-screen; null ends the tip.</param>
    void ShowTip(
        SeenFlag flag,
        PopupTipContent tip,
        string firstButton,
        UISubType subScreen,
        params Func<UIBase, (SceneObject Seen, OrvButton Button)?>[] steps
    )
    {
        innerScreenToDefaultTo = null;
        EndSlide();
        SelectTab(InnerScreenType.InnerScreenPlayer_V3, true, null);
        if (Find(InnerScreenPlayer_V3.instance!.Object, firstButton) is not { } first)
            return;
        SeenFlags.SetSeenFlag(flag, true);
        tip.SetStageContent(0, UIBounds.Absolute(first.Transform), UIGuideHand.FingerPlace(first.Transform).Vec2(), first.Get<OrvButton>());
        for (var i = 0; i < steps.Length; i++)
        {
            var step = steps[i];
            tip.SetStageContent(
                i + 1,
                stageSetWaitFunction: () => UI.activeSubscreen is not { state: State.Active } open || open.subType != subScreen,
                stageSetter: stage => Point(stage, UI.activeSubscreen is { } open ? step(open) : null)
            );
        }
        UI.ShowTipPopup(tip);
    }

    static void Point(PopupTipStage stage, (SceneObject Seen, OrvButton Button)? target)
    {
        if (target is not { } found)
        {
            PopupTip.instance!.Skip();
            return;
        }
        stage.worldBounds = UIBounds.Absolute(found.Seen.Transform);
        (stage.fingerWorldPos, stage.buttonWantingToClick) = (UIGuideHand.FingerPlace(found.Button.Transform).Vec2(), found.Button);
    }

    internal static SceneObject? Find(SceneObject below, string name) =>
        below.GetAllInChildren<Transform>(false).FirstOrDefault(part => part.Name == name)?.Object;

    static (SceneObject, OrvButton)? Button(SceneObject? part) => part?.Get<OrvButton>() is { } button ? (part, button) : null;

    static (SceneObject, OrvButton)? PointAtEquip(UIBase screen)
    {
        if (screen is not SubScreenAbilities_V3 abilities || abilities.Cells.FirstOrDefault(cell => cell.canEquip) is not { } learnt)
            return null;
        abilities.OnClickAbility(learnt, false);
        return Button(abilities.EquipButton_OrvButton.Object);
    }

    static (SceneObject, OrvButton)? PointAtFirstSlot(UIBase screen) => Button((screen as SubScreenAbilities_V3)?.cmpEquipSlots[0].gameObject);

    static (SceneObject, OrvButton)? PointAtBetterWeapon(UIBase screen)
    {
        if (screen is not SubScreenGear_V3 shop || shop.GetFirstGearICanBuy() is not { } cell)
            return null;
        shop.BringIntoSight(cell);
        return Button(cell.gameObject);
    }

    static (SceneObject, OrvButton)? PointAtSkill(UIBase screen)
    {
        if (screen is not SubScreenSkills_V3 skills || skills.GetFirstSkillSlotThatCanBeUpgraded() is not { } slot)
            return null;
        slot.button.RunButtonCode();
        // The skill's name and effect stay visible together with the button.
        var learn = skills.UpgradeButton_OrvButton;
        return (learn.Transform.Parent!.Object, learn);
    }
}
