namespace Emberway;

/// <summary>The ways on which the hand leads the player through the hub. A way whose next step is missing, or that the player leaves, ends there.</summary>
public static partial class TipManager
{
    /// <summary>Seconds that a view may take to open.</summary>
    const float LongestWait = 3;

    /// <summary>Seconds until a shelf stands still.</summary>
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
                PressCR("ClassTab"),
                PressCR(() => OnCard(DefManager._classDefs[joined.classDefId])),
            ],
            (TipType.GearDetails, GearInstance gear) =>
            [
                SayCR(tip, 0, 1),
                .. GoToInventoryTabAndItem(InnerScreenInventory.GetInventoryTypeForGear(gear), gear),
                PressCR(() => OnCard(gear)),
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
            (TipType.AbilityUpgrading, AbilityInst) => [SayCR(tip, 0), .. GotoGearTab(), PressCR("AbilityTab"), SayCR(tip, 1)],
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

    /// <summary>All that the hero has lies behind one button of the hero's tab.</summary>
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
            PressCR(() => OnCard(item, "UpgradeButton")),
        ];

    /// <summary>A part of the card that shows the thing now.</summary>
    static Transform? OnCard(IInventoryItem item, string part = "Bg") =>
        CmpInventoryItem.Of(item) is { } card ? ScreenGame.Find(card.gameObject, part)?.Transform : null;

    static IEnumerator PressCR(string button) =>
        PressCR(() => (UI.activeSubscreen.OrNone() ?? UI.activeScreen.OrNone()) is { } view ? ScreenGame.Find(view.Object, button)?.Transform : null);

    /// <param name="done">There is no need to.</param>
    static IEnumerator PressCR(Func<Transform?> find, Func<bool>? done = null)
    {
        for (var waited = 0f; waited < LongestWait && (UI.TransitionInProgress() || find() is null); waited += Game.dt)
            yield return null;
        if (done?.Invoke() == true)
            yield break;
        follows = false;
        if (UI.guideHand is not { } hand || find() is not { } target)
            yield break;
        yield return hand.PointAt(target, null, GuideHandFlags.FromCenter);
        follows = hand.WasFollowed;
    }

    static IEnumerator ReadCR(UISubType popup)
    {
        for (var waited = 0f; waited < LongestWait && !UI.IsPopupActive(popup); waited += Game.dt)
            yield return null;
        yield return UI.WaitUntilPopupIsClosed(popup);
    }
}
