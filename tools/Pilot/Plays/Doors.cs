using Emberway.Engine;

namespace Emberway.Pilot;

/// <summary>Every view that a button leads to from the hub, and the way there.</summary>
public static class Doors
{
    /// <summary>What is tapped, beginning with a tab. Where several buttons have one name, a number tells which; of two names either will do.</summary>
    public static readonly IReadOnlyList<(UISubType View, string Way)> Ways =
    [
        (UISubType.SubScreenHandbook, "CharTab HandbookTab"),
        (UISubType.PopupMonsterPrev, "CharTab HandbookTab TabBeastiary Beastiary_MonsterIcon"),
        (UISubType.SubScreenMailbox, "CharTab MailTab"),
        (UISubType.PopupStats_V3, "CharTab InfoButton"),
        (UISubType.SubScreenRelics_V3, "CharTab RelicButton"),
        (UISubType.SubScreenSkills_V3, "CharTab SkillButton"),
        (UISubType.SubScreenGear_V3, "CharTab WeaponButton"),
        (UISubType.PopupPowerBonus, "CharTab WeaponButton PowerBonusButton"),
        (UISubType.SubScreenAbilities_V3, "CharTab Ability1Button"),
        (UISubType.SubScreenPlayer_V3, "CharTab CharacterButton"),
        (UISubType.SubScreenAttributes, "CharTab CharacterButton HeroStatsButton"),
        (UISubType.PopupGearDetails, "CharTab CharacterButton WeaponTab Bg"),
        (UISubType.PopupRecycleGear, "CharTab CharacterButton WeaponTab Bg:1 Scrap"),
        (UISubType.PopupToolDetails, "CharTab CharacterButton ToolTab Bg"),
        (UISubType.SubScreenUpgrade, "CharTab CharacterButton ToolTab Bg Upgrade"),
        (UISubType.PopupItemDetails, "CharTab CharacterButton ItemTab Bg"),
        (UISubType.PopupEquipSlots, "CharTab CharacterButton ItemTab EquipButton"),
        (UISubType.PopupClassDetails, "CharTab CharacterButton ClassTab Bg"),
        (UISubType.PopupChestDetails, "CharTab CharacterButton ChestTab CmpInventorySlot"),
        (UISubType.PopupAbilityDetails, "CharTab CharacterButton AbilityTab Bg"),
        (UISubType.SubScreenLevelSelect_V3, "BattleTab Node"),
        (UISubType.PopupMilestones_V3, "BattleTab StarBar_Icon"),
        (UISubType.SubScreenMain_V3, "BattleTab GamesButton"),
        (UISubType.PopupMinigameRules, "BattleTab GamesButton Rules"),
        (UISubType.PopupPrizes, "BattleTab GamesButton Loot"),
        (UISubType.SubScreenRush, "BattleTab GamesButton Rush"),
        (UISubType.ScreenTownView, "BattleTab TownButton"),
        (UISubType.ScreenShop, "BattleTab TownButton Door:1"),
        (UISubType.SubScreenAlchemy, "BattleTab TownButton Door:3"),
        (UISubType.PopupLocationClosed, "BattleTab TownButton Door:5"),
        (UISubType.PopupBlessingDetails, "ShopTab Blessing"),
        (UISubType.PopupKeyItemDetails, "ShopTab ButtonExpansionsIcon Expansion"),
        (UISubType.PopupEventChallenges, "RaidTab SeasonChallengeButton"),
        (UISubType.PopupEventRewards, "RaidTab SeasonRewardButton"),
        (UISubType.PopupPlayerStatus, "BattleTab Status"),
        (UISubType.SubScreenOptions, "BattleTab Options"),
        (UISubType.PopupNews, "BattleTab Options NewsButton"),
        (UISubType.PopupLeaderboard, "BattleTab Options LeaderboardButton"),
        (UISubType.PopupTextReader, "BattleTab Options TOSButton"),
        (UISubType.ScreenCreditRoll, "BattleTab Options CreditsButton"),
    ];

    /// <summary>What the developer's screen opens.</summary>
    public static readonly IReadOnlyList<(UISubType View, string Way)> DeveloperWays =
    [
        (UISubType.SubScreenDebugShop, "BattleTab FpsButton Tab_3 DebugShop"),
        (UISubType.SubScreenPlayer, "BattleTab FpsButton Tab_3 HeroScreen"),
        (UISubType.SubScreenMap_V3, "BattleTab FpsButton Tab_3 EmptyMap"),
        (UISubType.SubScreenShop_V3, "BattleTab FpsButton Tab_3 EmptyShop"),
        (UISubType.PopupMapMode, "BattleTab FpsButton Tab_3 MapMode"),
        (UISubType.PopupSkillInfo, "BattleTab FpsButton Tab_3 SkillInfo"),
        (UISubType.PopupInBeta, "BattleTab FpsButton Tab_3 InBeta"),
        (UISubType.PopupGamePromo, "BattleTab FpsButton Tab_3 Invitation"),
    ];

    /// <summary>From the pond itself.</summary>
    public static readonly IReadOnlyList<(UISubType View, string Way)> AtPond =
    [
        (UISubType.PopupGemsAdOrLeave, "Button:0"),
        (UISubType.PopupLureInventory, "Button:1"),
        (UISubType.PopupFishingInstructions, "NookRules"),
        (UISubType.PopupLeaderboard, "NookLeaderBoardButt"),
    ];

    /// <summary>Goes there and comes home again.</summary>
    public static void Visit(Session session, UISubType view, string way)
    {
        var walker = new Walker(session);
        Follow(session, way);
        walker.ReadUntil($"{view}", () => Eyes.View?.subType == view);
        walker.GoHome();
    }

    /// <summary>From home, wherever it leads.</summary>
    public static void Follow(Session session, string way)
    {
        var walker = new Walker(session);
        var steps = way.Split(' ');
        // A tab looks at what has changed when somebody comes to it.
        walker.OpenTab(steps[0] == "CharTab" ? "BattleTab" : "CharTab");
        walker.OpenTab(steps[0]);
        Follow(session, steps[1..]);
    }

    /// <summary>Button by button, from wherever the first one is.</summary>
    public static void Follow(Session session, string[] steps)
    {
        var walker = new Walker(session);
        foreach (var step in steps)
        {
            SceneObject? button = null;
            // First visits begin with a greeting.
            walker.ReadUntil($"{step} on the way {string.Join(' ', steps)}", () => Eyes.IsCalm && (Eyes.CanTap(button) || (button = Find(step)) is not null));
            walker.Tap(button!);
        }
    }

    static SceneObject? Find(string step) =>
        step switch
        {
            "Blessing" => Offer(IAPShopSectionType.Blessings),
            "Expansion" => Offer(IAPShopSectionType.Expansions),
            _ when step.Split('|') is { Length: > 1 } either => Eyes.Button(either),
            _ when step.Split(':') is [var name, var index] => Eyes.Buttons().Where(button => button.Name == name).ElementAtOrDefault(int.Parse(index)),
            _ => Eyes.Button(step),
        };

    static SceneObject? Offer(IAPShopSectionType shelf) =>
        InnerScreenShop.instance?.Section(shelf)?.shopItemComponents.FirstOrDefault()?.BgBacking_OrvButton.Object;
}
