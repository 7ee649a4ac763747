namespace Emberway;

/// <summary>What each view of a class's skills lets the player do: spend the points, and have them back for gold.</summary>
public static class SkillTraining
{
    const float PitchPerLevel = 0.033f;

    /// <summary>Says whether it was possible. The hero profits at once.</summary>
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

    /// <summary>What a skill waits for: first the class's level, then the parent's.</summary>
    public static string Requirement(CharacterClassInst character, SkillTreeNodeDef node)
    {
        if (character.level < node.requiredLevel)
            return Game.TEXT("ui_common_reqlevel").Replace("{LEVEL}", $"{node.requiredLevel}");
        if (DefManager.GetSkillDef(node.parentSkillDefId) is not { } parent)
            return "";
        return Game.TEXT("ui_skills_requies_parent").Replace("{SKILL_NAME}", parent.LocalizedName).Replace("{LEVEL}", $"{node.parentSkillRequiredLevel}");
    }

    /// <summary>Without those that nobody had to spend.</summary>
    public static int SpentPoints(CharacterClassInst character) =>
        Math.Max(0, character.GetAllSkillPoints() - DefManager.GetSkillTree(character.classDefId)!.DefaultSkillPointCount(character));

    /// <param name="onStoreRedirect">The player lacks the gold and goes to the shop.</param>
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

    /// <summary>A tree that has changed costs nothing.</summary>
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
