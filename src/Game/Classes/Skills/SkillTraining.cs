namespace Emberway;

/// <summary>The actions of all skill views: spending points, and resetting them for gold.</summary>
public static class SkillTraining
{
    const float PitchPerLevel = 0.033f;

    /// <summary>Returns whether the upgrade was possible. It takes effect at once.</summary>
    public static bool TryUpgrade(SkillInst skill)
    {
        if (!PlayerManager.UpgradeSkill(skill))
            return false;
        if (skill.level == DefManager.GetSkillTree((CharacterClass)skill.classDefId)?.GetNodeDef(skill.skillDefId)?.MaxLevel)
            Audio.PlaySound(SoundFXType.UiSkillMaxed);
        else
            Audio.PlaySound(SoundFXType.UiSkillUpgrade, (skill.level - 1) * PitchPerLevel);
        if (skill.skillDef!.HasAttribute(Attrib.UnlockedSuper))
            UI.QueueNewThingPopup(new PopupNewThingRequest((CharacterClass)skill.classDefId), UISubType.None);
        RefreshHero();
        return true;
    }

    static void RefreshHero()
    {
        Game.player.RefreshAttributes();
        Game.player.RefreshAttackChain();
        Game.player.RefreshComboAttack();
    }

    /// <summary>What is missing for a skill: first the class's level, then the level of the previous skill.</summary>
    public static string Requirement(CharacterClassInst character, SkillTreeNodeDef node)
    {
        if (character.level < node.requiredLevel)
            return Game.TEXT("ui_common_reqlevel").Replace("{LEVEL}", $"{node.requiredLevel}");
        if (DefManager.GetSkillDef(node.parentSkillDefId) is not { } parent)
            return "";
        return Game.TEXT("ui_skills_requies_parent").Replace("{SKILL_NAME}", parent.LocalizedName).Replace("{LEVEL}", $"{node.parentSkillRequiredLevel}");
    }

    /// <summary>The spent points, without those that the class had from the start.</summary>
    public static int SpentPoints(CharacterClassInst character) =>
        Math.Max(0, character.GetAllSkillPoints() - DefManager.GetSkillTree(character.classDefId)!.DefaultSkillPointCount(character));

    /// <param name="onStoreRedirect">Called when the player lacks the gold and opens the shop.</param>
    public static void AskToReset(Action onReset, Action? onStoreRedirect)
    {
        var spent = SpentPoints(PlayerManager.CurrentClassInst!);
        UI.ShowConfirmation(
            new GoldPurchaseRequest
            {
                title = Game.TEXT("ui_reset_skills_confirm_title"),
                body = Game.TEXT("ui_reset_skills_confirm_body").Replace("{VALUE1}", $"{spent}"),
                purchaseCost = spent * DefManager.GoldResetCostPerSkillPoint,
                purchaseCallBack = cost =>
                {
                    if (UI.CanCompleteGoldPurchase(cost, onStoreRedirect) && TryReset(cost))
                        onReset();
                },
                noText = Game.TEXT("ui_common_cancel"),
            }
        );
    }

    /// <summary>The reset is free when the tree has changed since the points were spent.</summary>
    public static bool TryReset(int cost)
    {
        if (!PlayerManager.ResetSkills(cost))
            return false;
        if (cost > 0)
            Audio.PlaySound(SoundFXType.UiSpendGold);
        MetricManager.Submit(MetricType.PlayerResetSkills);
        RefreshHero();
        return true;
    }
}
