namespace Emberway;

/// <summary>What the ember says when the player comes home: a greeting after a long time, or a lesson about something new.</summary>
public sealed partial class ScreenGame
{
    /// <summary>Seconds for which nothing may be open before the greeting.</summary>
    const float Quiet = 0.7f;

    IEnumerator WelcomeBackCR()
    {
        if (PlayerManager.pendingReturnRewardData is not { } reward)
            yield break;
        // Its chest has yet to be opened.
        CmpTopInfo.Await(reward.gold, reward.gems);
        yield return UntilQuietCR();
        yield return ShowReturnRewardsCR();
    }

    IEnumerator UntilQuietCR()
    {
        for (var quiet = 0f; quiet < Quiet; quiet += Game.dt)
        {
            if (
                !hasFocus
                || Game.startingGame
                || UI.IsBusyWithPopups()
                || UI.IsShowingSubscreen()
                || TipManager.IsTipActive()
                || PopupNewThing.WaitsFor(subType)
            )
                quiet = 0;
            yield return null;
        }
    }

    /// <summary>One lesson at most a visit.</summary>
    static bool TryTeaching()
    {
        if (DueLesson() is not { } lesson)
            return false;
        TipManager.Check(lesson.Tip, false, lesson.Context);
        return true;
    }

    /// <summary>The first thing that the player hasn't been shown and can do now.</summary>
    static (TipType Tip, object Context)? DueLesson()
    {
        foreach (var (tip, find) in lessons)
        {
            if (!TipManager.HasSeenTip(tip) && find() is { } context)
                return (tip, context);
        }
        return null;
    }

    /// <summary>In the order in which they matter. Each gives what it is about, or none while there is no such thing.</summary>
    static readonly (TipType Tip, Func<object?> Find)[] lessons =
    [
        (TipType.ClassesInfo, () => PlayerManager.GetAllClassInstances().Find(inst => inst.isNew && inst != PlayerManager.CurrentClassInst)),
        (TipType.AchievementReady, () => PlayerManager.playerAchievements.AreAnyAchievementsReadyToCollect(out var ready) ? ready : null),
        (TipType.GearDetails, () => PlayerManager.GetAllGear().FindLast(gear => gear.DO_NOT_USE_isNew && IsWorthALook(gear))),
        // Whoever has upgraded something of that kind already needs no lesson.
        (TipType.AbilityUpgrading, () =>
            Hero?.abilityInstances.Values.Any(ability => ability.level > 1) != false
                ? null
                : Hero.GetEquipSlotsOfType(EquipSlotType.Ability).Select(slot => Hero.GetAbilityInstance((int)slot.defId)).FirstOrDefault(CanRaise)
        ),
        (TipType.ToolUpgrading, () => PlayerManager.GetAllTools().Exists(tool => tool.level > 1) ? null : PlayerManager.GetAllTools().Find(CanRaise)),
        (TipType.GearUpgrading, () =>
            PlayerManager.GetAllGear().Exists(gear => gear.upgradeLevel > 0)
                ? null
                : Hero?.GetEquippedGear().Find(gear => gear.CanUpgrade() && PlayerManager.Gold >= gear.GetUpgradeGoldCost())
        ),
        (TipType.FreeChestReady, () => InnerScreenShop.instance.OrNone() is { } shop && shop.IsFreeChestReady() ? shop : null),
        (TipType.MaxGold, () => PlayerManager.IsGoldMaxed() ? PlayerManager.Gold : null),
    ];

    static CharacterClassInst? Hero => PlayerManager.CurrentClassInst;

    /// <summary>The lesson never leads to a worse piece than the one worn, nor to one that was put on in an earlier run.</summary>
    static bool IsWorthALook(GearInstance gear) =>
        Hero is { } hero && (gear.IsEquipped(hero) ? WasFoundInLastRun(gear) : PlayerManager.EquippableGearBetterThanEquipped(gear, hero));

    static bool WasFoundInLastRun(GearInstance gear) =>
        ScreenBattleOver.contents?.newLoot.Exists(drop => drop is GearInstance found && found.gearDefId == gear.gearDefId) == true;

    static bool CanRaise(AbilityInst? ability) => ability is { MaxLevel: false } && PlayerManager.Gold >= ability.UpgradeCost;

    static bool CanRaise(ToolInst tool)
    {
        if (tool.ToolDef is not { } def || !tool.CanUpgrade() || Hero is not { } hero || !tool.IsEquipped(hero))
            return false;
        def.upgradeData.GetCurrencyAndCost(tool.level, out var currency, out var cost);
        return currency == CurrencyType.Gold && PlayerManager.Gold >= cost;
    }

    /// <summary>The ember has a gift after a long absence. It is granted already.</summary>
    public static IEnumerator ShowReturnRewardsCR()
    {
        if (PlayerManager.pendingReturnRewardData is not { } reward)
            yield break;
        var done = false;
        UI.ShowDialogPopup(
            new DialogueData
            {
                oneShot = true,
                preLocalizedText = Game.TEXT("ui_return_rewards_dialog"),
                startDelay = 0.5f,
                mood = DialogMood.Happy,
                speaker = Character.Ember,
                onEnd = () => done = true,
            }
        );
        yield return Wait.Until(() => done || !PopupDialog.IsOpenOrComing);
        MetricManager.SubmitRewardsGiven(MetricType.DailyLoginChestGiven, reward);
        Game.HandleRewards(reward, rewardSequenceFinished: () => PlayerManager.pendingReturnRewardData = null);
        yield return Wait.Until(() => PlayerManager.pendingReturnRewardData is null);
    }

    /// <summary>
    /// Whether the skills of a class still fit its tree, which a new version may have changed. Points in skills that can't be reached any more are given
    /// back.
    /// </summary>
    public static bool ValidatePlayerClassSkills(CharacterClassInst classInst)
    {
        if (DefManager.GetSkillTree(classInst.classDefId) is not { } tree)
            return true;
        return classInst
            .GetAllSkillInstances()
            .TrueForAll(skill => tree.GetNodeDef(skill.skillDefId) is { } node && skill.validAgainstDef && Fits(node, skill));

        bool Fits(SkillTreeNodeDef node, SkillInst skill) =>
            (skill.level == 0 || classInst.level >= node.requiredLevel)
            && node.childSkills.TrueForAll(child =>
                classInst.GetSkillInstance(child.skillDefId) is not { level: > 0 } || skill.level >= child.parentSkillRequiredLevel
            )
            && (skill.level == 0 || node.grantAbilityDefId == -1 || classInst.GetAbilityInstance(node.grantAbilityDefId) is not null);
    }
}
