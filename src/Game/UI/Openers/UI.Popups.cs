namespace Emberway;

/// <summary>Questions, and messages about what the player can't have.</summary>
public static partial class UI
{
    /// <summary>While the shop is closed, the player isn't sent there.</summary>
    static bool HasShop => InnerScreenShop.instance.Exists();

    public static void ShowConfirmation(ConfirmRequest request) => PopupRequests.Enqueue(request);

    /// <summary>One is asked for, open, or on its way in or out.</summary>
    public static bool IsBusyWithPopups() => PopupRequests.Count > 0 || IsShowingPopup() || TransitionInProgress();

    /// <param name="canRedirect">The player is asked whether to open the shop.</param>
    public static void ShowNotEnoughGems(bool canRedirect, Action? redirectCallback = null, Action? onOkay = null)
    {
        if (canRedirect && HasShop)
            AskForShop("ui_common_not_enough_gems_title", "ui_common_not_enough_gems_redirect_body", redirectCallback, CurrencyType.None);
        else
            Tell("ui_common_insufficient_gems_title", "ui_common_insufficient_gems_body", onOkay);
    }

    /// <summary>False when the gold is missing; then the player is asked whether to open the shop.</summary>
    public static bool CanCompleteGoldPurchase(int goldCost, Action? storeRedirectCallback = null)
    {
        if (PlayerManager.Gold >= goldCost)
            return true;
        if (HasShop)
            AskForShop("ui_not_enough_gold_popup_title", "ui_not_enough_gold_redirect_body", storeRedirectCallback, CurrencyType.Gold);
        else
            Tell("ui_not_enough_gold_popup_title", "ui_not_enough_gold_popup_body");
        return false;
    }

    /// <summary>Without a shop the player is told that energy comes back by itself.</summary>
    public static void ShowNotEnoughEnergyPopup(Action? storeRedirectCallback = null)
    {
        if (HasShop)
            AskForShop("ui_common_not_enough_energy", "ui_not_enough_energy_redirect_body", storeRedirectCallback, CurrencyType.Energy);
        else
            Tell("ui_common_not_enough_energy", "ui_tip_7");
    }

    /// <summary>Offers gems for the gold that is missing.</summary>
    /// <param name="fromUi">The view that asks.</param>
    public static void ShowNotEnoughGoldPopup(string fromUi, long totalCost, Action? retryPurchaseCallback = null, Action? notEnoughGemsCallback = null) =>
        PopupRequests.Enqueue(
            new UINotEnoughGoldPopupRequest
            {
                fromUi = fromUi,
                goldAmount = Math.Max(totalCost - PlayerManager.Gold, 0),
                retryPurchaseCallback = retryPurchaseCallback,
                notEnoughGemsCallback = notEnoughGemsCallback,
            }
        );

    /// <param name="amount">How many pieces too many.</param>
    public static void ShowNotEnoughGearSpace(int amount) =>
        ShowConfirmation(
            new OkRequest { title = Game.TEXT("ui_gear_max_inv_title"), body = Game.TEXT("ui_gear_max_inv_body").Replace("{AMOUNT}", $"{amount}") }
        );

    public static void ShowNotEnoughItemStackSpace() => Tell("ui_merchant_insufficient_item_stack_title", "ui_merchant_insufficient_item_stack_body");

    public static void ShowNotEnoughToolModStackSpace() => Tell("ui_merchant_insufficient_toolmod_stack_title", "ui_merchant_insufficient_toolmod_stack_body");

    public static void ShowAlreadyHaveKeyItem() => Tell("ui_merchant_keyitem_exists_title", "ui_merchant_keyitem_exists_body");

    public static void Tell(string titleToken, string bodyToken, Action? onOkay = null) =>
        ShowConfirmation(
            new OkRequest
            {
                title = Game.TEXT(titleToken),
                body = Game.TEXT(bodyToken),
                confirmCallBack = onOkay,
            }
        );

    static void AskForShop(string titleToken, string bodyToken, Action? redirectCallback, CurrencyType wanted) =>
        ShowConfirmation(
            new ConfirmRequest
            {
                title = Game.TEXT(titleToken),
                body = Game.TEXT(bodyToken),
                confirmCallBack = () =>
                {
                    redirectCallback?.Invoke();
                    OpenShopTab(wanted);
                },
            }
        );

    /// <summary>The hub's shop, at the shelf with that currency, from wherever the player is in the hub or the town.</summary>
    internal static void OpenShopTab(CurrencyType wanted)
    {
        if (ScreenGame.instance.OrNone() is not { } hub)
            return;
        if (IsInScreenGame())
        {
            hub.OpenShop(wanted);
            return;
        }
        ScreenGame.innerScreenToDefaultTo = InnerScreenType.InnerScreenShop;
        ShowScreen(UISubType.ScreenGame);
        Game.StartCR(WaitFor(() => IsInScreenGame() && !TransitionInProgress()), () => hub.OpenShop(wanted));
    }

    // What is open, and waiting for it.

    public static bool IsInitialized => currentSettings is not null;

    /// <param name="subtype">None asks for any.</param>
    public static bool IsScreenActive(UISubType subtype) => Holds(activeScreen, subtype);

    public static bool IsSubScreenActive(UISubType subtype) => Holds(activeSubscreen, subtype);

    public static bool IsPopupActive(UISubType subtype) => Holds(activePopup, subtype);

    static bool Holds(UIBase? view, UISubType subtype) => view.Exists() && (subtype == UISubType.None || view.subType == subtype);

    public static bool IsInHud() => IsScreenActive(UISubType.ScreenHUD);

    public static bool IsInScreenGame() => IsScreenActive(UISubType.ScreenGame);

    public static bool IsShowingPopup() => activePopup.Exists();

    public static bool IsShowingSubscreen() => activeSubscreen.Exists();

    /// <summary>Some view is opening or closing; none takes clicks meanwhile.</summary>
    public static bool TransitionInProgress() => Moves(activeScreen) || Moves(activeSubscreen) || Moves(activePopup);

    static bool Moves(UIBase? view) => view.Exists() && view.inTrans;

    public static IEnumerator WaitUntilPopupIsActive(UISubType subtype) => WaitFor(() => IsPopupActive(subtype));

    public static IEnumerator WaitUntilPopupIsClosed(UISubType subtype) => WaitFor(() => !IsPopupActive(subtype));

    public static IEnumerator WaitUntilSubscreenIsActive(UISubType subtype) => WaitFor(() => IsSubScreenActive(subtype));

    public static IEnumerator WaitUntilSubscreenIsClosed(UISubType subtype) => WaitFor(() => !IsSubScreenActive(subtype));

    public static IEnumerator WaitUntilSubAndPopAreClosed() => WaitFor(() => !IsShowingSubscreen() && !IsShowingPopup());

    public static IEnumerator WaitUntilQueuesAreClear() => WaitFor(() => ScreenRequests.Count + SubScreenRequests.Count + PopupRequests.Count == 0);

    static IEnumerator WaitFor(Func<bool> holds)
    {
        while (!holds())
            yield return null;
    }

    // Windows about things that one can own.

    public static void ShowGearDetailsPopup(
        GearInstance gear,
        CharacterClassInst? classInst,
        bool showSell,
        bool showReroll,
        bool showUpgrade,
        bool showBuyButton,
        Action? onBuyCallback
    ) =>
        PopupRequests.Enqueue(
            new UIGearDetailsRequest
            {
                gear = gear,
                classInst = classInst,
                showSell = showSell,
                showReroll = showReroll,
                showUpgrade = showUpgrade,
                showBuy = showBuyButton,
                buyCallback = onBuyCallback,
            }
        );

    /// <summary>A piece that nobody owns yet.</summary>
    public static void ShowGearDefDetailsPopup(int gearDefId)
    {
        if (DefManager.GetGearDef(gearDefId) is { } def)
            ShowGearDetailsPopup(
                DefManager.GenerateGearInstance(def, Rarity.Basic, def.requiredLevel),
                PlayerManager.CurrentClassInst,
                showSell: false,
                showReroll: false,
                showUpgrade: false,
                showBuyButton: false,
                null
            );
    }

    /// <param name="buyCallback">With it there is a button to buy, at that cost.</param>
    public static void ShowItemDetailsPopup(
        CharacterClassInst? characterClass,
        ItemInst item,
        bool showSell,
        bool showUse,
        CmpInventoryItem? inventoryItem = null,
        Action? buyCallback = null,
        string cost = "",
        CurrencyType currencyType = CurrencyType.None,
        string quantity = ""
    ) =>
        PopupRequests.Enqueue(
            new UIItemDetailsRequest
            {
                characterClass = characterClass,
                item = item,
                showSell = showSell,
                showUse = showUse,
                inventoryItem = inventoryItem,
                cards = inventoryItem?.Neighbours ?? [],
                buyCallback = buyCallback,
                cost = cost,
                currencyType = currencyType,
                quantity = quantity,
            }
        );

    /// <summary>With as many as the player has.</summary>
    public static void ShowItemDefDetailsPopup(
        int itemDefId,
        Action? buyCallback = null,
        string cost = "",
        CurrencyType currencyType = CurrencyType.None,
        string quantity = ""
    )
    {
        var item = new ItemInst { itemDefId = itemDefId, count = PlayerManager.GetItemInstance(itemDefId)?.count ?? 0 };
        item.Initialize();
        ShowItemDetailsPopup(PlayerManager.CurrentClassInst, item, showSell: false, showUse: false, null, buyCallback, cost, currencyType, quantity);
    }

    public static void ShowChestDetailsPopup(
        ChestInst chest,
        bool showOpenButtons,
        Action? buyCallback = null,
        string cost = "",
        CurrencyType currencyType = CurrencyType.None
    ) =>
        PopupRequests.Enqueue(
            new UIChestDetailsRequest
            {
                chest = chest,
                showButtons = showOpenButtons,
                buyCallback = buyCallback,
                buyCost = cost,
                costType = currencyType,
            }
        );

    /// <param name="classDefId">-1 is the class that the player plays.</param>
    public static void ShowChestDefDetailsPopup(
        int chestDefId,
        int level,
        int area,
        Action? buyCallback = null,
        string cost = "",
        CurrencyType currencyType = CurrencyType.None,
        int classDefId = -1
    )
    {
        var chest = new ChestInst
        {
            defId = chestDefId,
            level = level,
            areaId = area,
            classDefId = classDefId == -1 ? (int)PlayerManager.CurrentCharacterClass : classDefId,
        };
        chest.Initialize();
        ShowChestDetailsPopup(chest, false, buyCallback, cost, currencyType);
    }

    public static void ShowRecycleGearPopup(GearInstance gear, Action? refreshCallback) =>
        PopupRequests.Enqueue(new UIRecycleGearRequest { gear = gear, refreshCallback = refreshCallback });

    public static void ShowToolDetailsPopup(ToolInst toolInst, CmpInventoryItem? cmpInventory = null) =>
        PopupRequests.Enqueue(
            new UIShowToolDetailsRequest
            {
                toolInst = toolInst,
                cmpInventory = cmpInventory,
                cards = cmpInventory?.Neighbours ?? [],
            }
        );

    public static void ShowEquipSlotPopup(IInventoryItem itemToEquip, EquipSlotType equipSlotType, Action? onEquip) =>
        PopupRequests.Enqueue(
            new UIShowEquipSlotPopup
            {
                itemToEquip = itemToEquip,
                equipSlotType = equipSlotType,
                onEquip = onEquip,
            }
        );

    public static void ShowAbilityDetails(CmpInventoryItem item) => PopupRequests.Enqueue(new AbilityDetailsRequest { item = item, cards = item.Neighbours });

    public static void ShowClassDetails(CmpInventoryItem item) => PopupRequests.Enqueue(new ClassDetailsRequest { item = item, cards = item.Neighbours });

    public static void ShowBlessingDetailsPopup(IAPShopBlessingDef? def)
    {
        if (def is not null)
            PopupRequests.Enqueue(new PopupBlessingDetailsRequest { def = def });
    }

    public static void ShowKeyItemDetailsPopup(IAPShopKeyItemDef? def)
    {
        if (def is not null)
            PopupRequests.Enqueue(new PopupKeyItemDetailsRequest { def = def });
    }

    public static void ShowMonsterPrevPopup(MonsterDef def) => PopupRequests.Enqueue(new PopupMonsterRequest { monsterDef = def });

    public static void ShowBonusFoundPopup(
        RewardData rewardData,
        Action? bonusPopupClosedCallback,
        Action? itemTransferShowCallback,
        Action? onRewardSequenceFinish,
        UIOrvAnimClip? chestOpenClip,
        bool showLevelUpEffect
    ) =>
        PopupRequests.Enqueue(
            new UIBonusCollectedRequest
            {
                rewardData = rewardData,
                bonusPopupClosedCallback = bonusPopupClosedCallback,
                itemTransferShowCallback = itemTransferShowCallback,
                onRewardSequenceFinish = onRewardSequenceFinish,
                chestOpenClip = chestOpenClip,
                showLevelUpEffect = showLevelUpEffect,
            }
        );

    public static void ShowRelicRevealedPopup(RelicOpportunity ro) =>
        PopupRequests.Enqueue(new PopupReveal_V3.Content { reward = DefManager.GetRelicDef(ro.relicId) });

    // Announcements of new things.

    /// <param name="showOn">None is whichever screen is open.</param>
    public static void QueueNewThingPopup(PopupNewThingRequest request, UISubType showOn)
    {
        request.queuedFor = showOn;
        PopupNewThing.QueueNewThing(request);
    }

    public static void ShowNewThingPopup(PopupNewThingRequest request) => PopupRequests.Enqueue(request);
}
