using Emberway.Engine;

namespace Emberway.Pilot;

/// <summary>Every view that can be reached with buttons from the hub, and the way there.</summary>
public static class Doors
{
    /// <summary>
    /// The names of the buttons to tap, beginning with a tab. When several buttons have the same name, a number tells which one; of two names either
    /// is accepted.
    /// </summary>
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
        (UISubType.PopupMinigameRules, "BattleTab GamesButton MiniGamesTab Rules"),
        (UISubType.PopupPrizes, "BattleTab GamesButton MiniGamesTab Loot"),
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

    /// <summary>The views that open from the developer's screen.</summary>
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

    /// <summary>The views that open at the pond.</summary>
    public static readonly IReadOnlyList<(UISubType View, string Way)> AtPond =
    [
        (UISubType.PopupGemsAdOrLeave, "Button:0"),
        (UISubType.PopupLureInventory, "Button:1"),
        (UISubType.PopupFishingInstructions, "NookRules"),
        (UISubType.PopupLeaderboard, "NookLeaderBoardButt"),
    ];

    /// <summary>Opens the view and returns to the hub.</summary>
    public static void Visit(Session session, UISubType view, string way)
    {
        var walker = new Walker(session);
        Follow(session, way);
        walker.ReadUntil($"{view}", () => Eyes.View?.subType == view);
        WarnOfCodes(Eyes.View!);
        walker.GoHome();
    }

    /// <summary>A label without markup shows the codes of colours as text.</summary>
    static void WarnOfCodes(UIBase view)
    {
        foreach (var label in view.Object.GetAllInChildren<UILabel>(false))
        {
            if (!label.Tags && UIMarkup.Strip(label.Text) != label.Text)
                Log.Warning($"{view.subType} shows \"{label.Text}\"");
        }
    }

    /// <summary>Follows the way from the hub, wherever it leads.</summary>
    public static void Follow(Session session, string way)
    {
        var walker = new Walker(session);
        var steps = way.Split(' ');
        // A tab is only refreshed when it is opened, so another tab is opened first.
        walker.OpenTab(steps[0] == "CharTab" ? "BattleTab" : "CharTab");
        walker.OpenTab(steps[0]);
        Follow(session, steps[1..]);
    }

    /// <summary>Taps button after button, starting in the current view.</summary>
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
