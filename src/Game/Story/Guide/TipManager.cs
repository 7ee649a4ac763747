namespace Emberway;

/// <summary>
/// Introduces new features: a character explains the feature, and the guide hand can lead the player through it. Only one tip runs at a time, and
/// each is shown once for each player.
/// </summary>
public static class TipManager
{
    static List<TipState> playerTips = [];
    static TipType? activeTipType;

    static readonly TipDef[] tipData =
    [
        .. Enumerable
            .Range(0, (int)TipType.Count)
            .Select(number => (TipType)number)
            .Select(type => new TipDef(type, SpeakerOf(type), [.. Enumerable.Range(0, LinesOf(type)).Select(line => $"tip_{(int)type}_body_{line}")])),
    ];

    static Character SpeakerOf(TipType type) =>
        type switch
        {
            TipType.AlchemyShopIntro
            or TipType.DONT_REUSE_AlchemyUnlockedGoldUp
            or TipType.DONT_REUSE_AlchemyUnlockedChestsUp
            or TipType.DONT_REUSE_AlchemyUnlockedFishUp => Character.Adelyn,
            TipType.ItemShopIntro => Character.Mixy,
            TipType.GearShopIntro => Character.Moxy,
            TipType.FishShopIntro => Character.Halmon,
            TipType.BlacksmithIntro
            or TipType.DONT_REUSE_BlacksmithMagicalUnlocked
            or TipType.DONT_REUSE_BlacksmithRareUnlocked
            or TipType.DONT_REUSE_BlacksmithMythicUnlocked
            or TipType.DONT_REUSE_BlacksmithLegendaryUnlocked => Character.Gus,
            TipType.RuzadoIntro => Character.Ruzado,
            _ => Character.Ember,
        };

    /// <summary>The lines that are shown before the hand points at anything. Tips with a guided path show their lines on the way.</summary>
    static int LinesOf(TipType type) =>
        type switch
        {
            TipType.BlacksmithIntro => 3,
            TipType.EmberBonusesIntro
            or TipType.AlchemyShopIntro
            or TipType.ItemShopIntro
            or TipType.GearShopIntro
            or TipType.FishShopIntro
            or TipType.RuzadoIntro => 2,
            TipType.MaxGold or TipType.AchievementReady => 1,
            >= TipType.DONT_REUSE_AlchemyUnlockedGoldUp and <= TipType.DONT_REUSE_BlacksmithLegendaryUnlocked => 1,
            _ => 0,
        };

    /// <param name="experienced">The player knows the game already and needs no tips.</param>
    public static void Init(List<TipState> playerTipList, bool experienced)
    {
        playerTips = playerTipList;
        for (var i = 0; experienced && i < playerTips.Count; i++)
            playerTips[i] = TipState.Seen;
    }

    /// <summary>Shows the tip, unless another tip is running or the player has seen it already.</summary>
    /// <param name="forceShow">Shows the tip even if the player has seen it.</param>
    /// <param name="context">The object that the guided path leads to.</param>
    public static void Check(TipType tipType, bool forceShow = false, object? context = null) => Game.StartCR(CheckCR(tipType, forceShow, context));

    public static IEnumerator CheckCR(TipType tipType, bool forceShow, object? context)
    {
        Log.Info($"Trying to check tip: {tipType}");
        if (IsTipActive() || GetDef(tipType) is not { } def || !(forceShow || !HasSeenTip(tipType) || def.flags.HasFlag(TipFlags.Repeatable)))
            yield break;
        activeTipType = tipType;
        try
        {
            if (def.introTokens.Length > 0)
                yield return UI.ShowDialogPopupCR(def.introCharacter, Game.TEXT(def.introTokens));
            yield return WalkCR(tipType, context);
            playerTips[(int)tipType] = TipState.Seen;
            Game.SaveLocalDataToDisk();
        }
        finally
        {
            activeTipType = null;
        }
    }

    /// <summary>Called when the player has done what the tip leads to: whoever finds it alone needs no tip.</summary>
    public static void Skip(TipType tip) => playerTips[(int)tip] = TipState.Seen;

    /// <summary>Marks all tips as unseen.</summary>
    public static void Reset()
    {
        activeTipType = null;
        for (var i = 0; i < playerTips.Count; i++)
            playerTips[i] = TipState.NotSeen;
        Game.SaveLocalDataToDisk();
    }

    public static bool IsTipActive() => activeTipType is not null;

    public static bool IsTipActive(TipType tip) => activeTipType == tip;

    public static bool HasSeenTip(TipType tip) => playerTips.ElementAtOrDefault((int)tip) == TipState.Seen;

    public static TipDef? GetDef(TipType tip) => tipData.ElementAtOrDefault((int)tip);

    [StaticReset]
    internal static void ResetStatics() => (playerTips, activeTipType, follows) = ([], null, false);

    // The paths on which the hand guides the player through the hub. A path ends early when its next target is missing or the player leaves it.

    /// <summary>The longest time in seconds to wait for a view to open.</summary>
    const float LongestWait = 3;

    /// <summary>Seconds until a scrolled list has stopped.</summary>
    const float ScrollTime = 0.6f;

    static bool follows;

    static IEnumerator WalkCR(TipType tip, object? context)
    {
        follows = true;
        foreach (var step in WalkOf(tip, context))
        {
            yield return step;
            if (!follows)
                yield break;
        }
    }

    static IEnumerable<IEnumerator> WalkOf(TipType tip, object? context) =>
        (tip, context) switch
        {
            (TipType.SkillPointsInfo, _) => [SayCR(tip, 0), GotoPlayerTabCR(), PressCR("SkillButton"), SayCR(tip, 1)],
            (TipType.AttributesInfo, _) => [SayCR(tip, 0), .. GotoGearTab(), PressCR("HeroStatsButton"), SayCR(tip, 1)],
            (TipType.ClassesInfo, CharacterClassInst joined) =>
            [
                SayCR(tip, 0),
                .. GotoGearTab(),
                ShowListCR("ClassTab", SubScreenPlayer_V3.List.Classes),
                PressCardCR(DefManager._classDefs[joined.classDefId]),
            ],
            (TipType.GearDetails, GearInstance gear) =>
            [
                SayCR(tip, 0, 1),
                .. GoToInventoryTabAndItem(InnerScreenInventory.GetInventoryTypeForGear(gear), gear),
                PressCardCR(gear),
                ReadCR(UISubType.PopupGearDetails),
                SayCR(tip, 2, 3),
            ],
            (TipType.FreeChestReady, _) =>
            [
                SayCR(tip, 0),
                PressCR("ShopTab"),
                ScrollToChestsCR(),
                PressCR(() => InnerScreenShop.instance.OrNone()?.GetFreeChestItem()?.BgBacking_OrvButton.Transform),
            ],
            (TipType.AchievementReady, PlayerAchievementInst) => [GotoPlayerTabCR(), PressCR("HandbookTab")],
            (TipType.GearUpgrading, GearInstance gear) => [SayCR(tip, 0), .. Upgrade(gear), SayCR(tip, 1)],
            (TipType.GearUpgradingLight, GearInstance gear) => Upgrade(gear),
            (TipType.ToolUpgrading, ToolInst tool) => [SayCR(tip, 0), .. Upgrade(tool), SayCR(tip, 1)],
            (TipType.AbilityUpgrading, AbilityInst) =>
            [
                SayCR(tip, 0),
                .. GotoGearTab(),
                ShowListCR("AbilityTab", SubScreenPlayer_V3.List.Abilities),
                SayCR(tip, 1),
            ],
            _ => [],
        };

    static IEnumerator SayCR(TipType tip, params int[] lines) =>
        UI.ShowDialogPopupCR(
            Character.Ember,
            [
                .. lines.Select(line =>
                    Game.TEXT($"tip_{(int)tip}_body_{line}").Replace("{MAX_UPGRADE}", $"{DefManager.GetGlobalGearValues().maxGearUpgradeCount}")
                ),
            ]
        );

    static IEnumerator GotoPlayerTabCR()
    {
        ScreenGame.instance.OrNone()?.SelectTab(InnerScreenType.InnerScreenPlayer_V3, false, null);
        yield return null;
    }

    /// <summary>The hero's whole inventory is behind one button of the hero's tab.</summary>
    static IEnumerator[] GotoGearTab() => [GotoPlayerTabCR(), PressCR("CharacterButton")];

    static IEnumerator[] GoToInventoryTabAndItem(InventoryType tab, IInventoryItem item) => [.. GotoGearTab(), ShowInventoryCR(tab), ScrollToCR(item)];

    static IEnumerator ShowInventoryCR(InventoryType tab) =>
        PressCR(() => InnerScreenInventory.instance.OrNone()?.GetTabToPointTo(tab), () => InnerScreenInventory.instance.OrNone()?.selectedInventoryType == tab);

    static IEnumerator ScrollToCR(IInventoryItem item)
    {
        CmpInventoryItem.Of(item)?.BringIntoSight();
        yield return null;
    }

    static IEnumerator ScrollToChestsCR()
    {
        InnerScreenShop.instance.OrNone()?.ScrollToChests();
        yield return Wait.Seconds(ScrollTime);
    }

    static IEnumerator[] Upgrade(IInventoryItem item) =>
        [
            .. GoToInventoryTabAndItem(item is GearInstance gear ? InnerScreenInventory.GetInventoryTypeForGear(gear) : InventoryType.Tools, item),
            PressCR(() => OnCard(item, "UpgradeButton"), costs: true),
        ];

    /// <summary>The hand points at the card's icon; all of the card can be tapped.</summary>
    static IEnumerator PressCardCR(IInventoryItem item) => PressCR(() => OnCard(item, "Bg"), sign: () => OnCard(item, "ItemIcon"));

    /// <summary>A part of the card that currently shows the item.</summary>
    static Transform? OnCard(IInventoryItem item, string part) =>
        CmpInventoryItem.Of(item) is { } card ? ScreenGame.Find(card.gameObject, part)?.Transform : null;

    static IEnumerator PressCR(string button) => PressCR(() => Button(button));

    static Transform? Button(string name) =>
        (UI.activeSubscreen.OrNone() ?? UI.activeScreen.OrNone()) is { } view ? ScreenGame.Find(view.Object, name)?.Transform : null;

    static IEnumerator ShowListCR(string tab, SubScreenPlayer_V3.List list) =>
        PressCR(() => Button(tab), () => UI.activeSubscreen is SubScreenPlayer_V3 page && page.Shown == list);

    /// <param name="done">Returns true when the press isn't needed.</param>
    /// <param name="costs">The player pays for it, and can tap elsewhere instead.</param>
    /// <param name="sign">The part at which the hand points; null for all of it.</param>
    static IEnumerator PressCR(Func<Transform?> find, Func<bool>? done = null, bool costs = false, Func<Transform?>? sign = null)
    {
        for (var waited = 0f; waited < LongestWait && (UI.TransitionInProgress() || find() is null); waited += Game.dt)
            yield return null;
        if (done?.Invoke() == true)
            yield break;
        follows = false;
        if (UI.guideHand is not { } hand || find() is not { } target)
            yield break;
        hand.canBeRefused = costs;
        yield return hand.PointAt(sign?.Invoke() ?? target, target, GuideHandFlags.FromCenter);
        follows = hand.WasFollowed;
    }

    static IEnumerator ReadCR(UISubType popup)
    {
        for (var waited = 0f; waited < LongestWait && !UI.IsPopupActive(popup); waited += Game.dt)
            yield return null;
        yield return UI.WaitUntilPopupIsClosed(popup);
    }
}
