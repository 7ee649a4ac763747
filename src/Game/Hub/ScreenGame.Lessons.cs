namespace Emberway;

/// <summary>What the ember says when the hub opens: a greeting after a long absence, or a lesson about a feature that is new to the player.</summary>
public sealed partial class ScreenGame
{
    /// <summary>Seconds for which no other view may be open before the greeting starts.</summary>
    const float Quiet = 0.7f;

    IEnumerator WelcomeBackCR()
    {
        if (PlayerManager.pendingReturnRewardData is not { } reward)
            yield break;
        // The top bar leaves out the reward until its chest has been opened.
        CmpTopInfo.Await(reward, reward.gold, reward.gems);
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

    /// <summary>Starts at most one lesson, and returns whether there was one.</summary>
    static bool TryTeaching()
    {
        if (DueLesson() is not { } lesson)
            return false;
        TipManager.Check(lesson.Tip, false, lesson.Context);
        return true;
    }

    /// <summary>The first lesson that the player hasn't seen and that can be followed now.</summary>
    static (TipType Tip, object Context)? DueLesson()
    {
        foreach (var (tip, find) in lessons)
        {
            if (!TipManager.HasSeenTip(tip) && find() is { } context)
                return (tip, context);
        }
        return null;
    }

    /// <summary>The most important lessons first. Each function returns the lesson's subject, or null when the player has no such thing.</summary>
    static readonly (TipType Tip, Func<object?> Find)[] lessons =
    [
        (TipType.GearDetails, () => PlayerManager.GetAllGear().FindLast(gear => gear.DO_NOT_USE_isNew && IsWorthALook(gear))),
        // A player who has already upgraded an ability, tool or piece of gear needs no lesson about that.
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
        (TipType.AchievementReady, () => PlayerManager.playerAchievements.AreAnyAchievementsReadyToCollect(out var ready) ? ready : null),
        // A new class begins at level 1: whoever has just been beaten needs a stronger hero.
        (TipType.ClassesInfo, () =>
            HasLostLastRun ? null : PlayerManager.GetAllClassInstances().Find(inst => inst.isNew && inst != PlayerManager.CurrentClassInst)
        ),
        (TipType.FreeChestReady, () => InnerScreenShop.instance.OrNone() is { } shop && shop.IsFreeChestReady() ? shop : null),
        (TipType.MaxGold, () => PlayerManager.IsGoldMaxed() ? PlayerManager.Gold : null),
    ];

    static bool HasLostLastRun => Game.currentStats is { sessionStats.endType: BattleSessionEndType.Death };

    /// <summary>Kinds of advice after a lost boss fight, of two lines each. They take turns.</summary>
    const int BossAdvice = 2;

    /// <summary>The lost run about which the ember has spoken already: the hub opens more than once between two runs.</summary>
    GameStats? advisedOn;

    /// <summary>Until the first boss is beaten, the ember tells after each defeat how guard and charge help against him.</summary>
    void AdviseOnBoss()
    {
        if (
            !HasLostLastRun
            || Game.currentStats is not { killedBy: { subtype: MonsterSubType.Boss } boss } run
            || advisedOn == run
            || PlayerManager.playerAchievements.GetAchieve((int)Achieve.Hero) is { progress: > 0 }
        )
            return;
        advisedOn = run;
        var advice = (PlayerManager.monsterMastery.GetKilledByCount(boss.id) - 1) % BossAdvice;
        UI.ShowDialogPopup(Character.Ember, Game.TEXTNS($"ui_boss_advice_{advice}", 2));
    }

    static CharacterClassInst? Hero => PlayerManager.CurrentClassInst;

    /// <summary>True for gear that is better than the equipped piece, and for equipped gear that was found in the last run.</summary>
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

    /// <summary>The ember hands over a gift after a long absence. The player owns it already.</summary>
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
    /// True when the learnt skills of a class still fit its skill tree, which a new version of the game may have changed. Otherwise the skill screen
    /// resets them and returns the points.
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
