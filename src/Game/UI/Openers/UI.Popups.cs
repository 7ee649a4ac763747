namespace Emberway;

/// <summary>Confirmations, and messages about things that the player can't afford or carry.</summary>
public static partial class UI
{
    /// <summary>Without an open shop the player isn't redirected there.</summary>
    static bool HasShop => InnerScreenShop.instance.Exists();

    public static void ShowConfirmation(ConfirmRequest request) => PopupRequests.Enqueue(request);

    /// <summary>True when a popup is requested, open, opening or closing.</summary>
    public static bool IsBusyWithPopups() => PopupRequests.Count > 0 || IsShowingPopup() || TransitionInProgress();

    /// <param name="canRedirect">Asks the player whether to open the shop.</param>
    public static void ShowNotEnoughGems(bool canRedirect, Action? redirectCallback = null, Action? onOkay = null)
    {
        if (canRedirect && HasShop)
            AskForShop("ui_common_not_enough_gems_title", "ui_common_not_enough_gems_redirect_body", redirectCallback, CurrencyType.None);
        else
            Tell("ui_common_insufficient_gems_title", "ui_common_insufficient_gems_body", onOkay);
    }

    /// <summary>Returns false when the player doesn't have enough gold, and asks whether to open the shop.</summary>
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

    /// <summary>Without a shop, the popup only says that energy recovers by itself.</summary>
    public static void ShowNotEnoughEnergyPopup(Action? storeRedirectCallback = null)
    {
        if (HasShop)
            AskForShop("ui_common_not_enough_energy", "ui_not_enough_energy_redirect_body", storeRedirectCallback, CurrencyType.Energy);
        else
            Tell("ui_common_not_enough_energy", "ui_tip_7");
    }

    /// <summary>Offers to buy the missing gold with gems.</summary>
    /// <param name="fromUi">The view that makes the request.</param>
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

    /// <param name="amount">By how many pieces the inventory is too full.</param>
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

    /// <summary>
    /// Opens the hub's shop at the section for that currency, from anywhere in the hub or the town. Closes the open page, which would cover the shop.
    /// </summary>
    internal static void OpenShopTab(CurrencyType wanted)
    {
        activeSubscreen.OrNone()?.Close();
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

    // The state of the open views, and waiting for them.

    public static bool IsInitialized => currentSettings is not null;

    /// <param name="subtype">None checks for any screen.</param>
    public static bool IsScreenActive(UISubType subtype) => Holds(activeScreen, subtype);

    public static bool IsSubScreenActive(UISubType subtype) => Holds(activeSubscreen, subtype);

    public static bool IsPopupActive(UISubType subtype) => Holds(activePopup, subtype);

    static bool Holds(UIBase? view, UISubType subtype) => view.Exists() && (subtype == UISubType.None || view.subType == subtype);

    public static bool IsInHud() => IsScreenActive(UISubType.ScreenHUD);

    public static bool IsInScreenGame() => IsScreenActive(UISubType.ScreenGame);

    public static bool IsShowingPopup() => activePopup.Exists();

    public static bool IsShowingSubscreen() => activeSubscreen.Exists();

    /// <summary>True while any view opens or closes; meanwhile no view accepts clicks.</summary>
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

    // Windows with details of gear and items.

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

    /// <summary>Details of a piece of gear that the player doesn't own.</summary>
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

    /// <param name="buyCallback">When given, the window has a button to buy the item at that cost.</param>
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

    /// <summary>Shows the item with the amount that the player has.</summary>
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

    /// <param name="classDefId">-1 means the player's current class.</param>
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

    // Announcements of new items and features.

    /// <param name="showOn">None means the currently open screen.</param>
    public static void QueueNewThingPopup(PopupNewThingRequest request, UISubType showOn)
    {
        request.queuedFor = showOn;
        PopupNewThing.QueueNewThing(request);
    }

    public static void ShowNewThingPopup(PopupNewThingRequest request) => PopupRequests.Enqueue(request);
}
