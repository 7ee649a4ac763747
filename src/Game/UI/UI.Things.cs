namespace Emberway;

/// <summary>Windows about things that one can own.</summary>
public static partial class UI
{
    public static void ShowGearDetailsPopup(GearInstance gear, CharacterClassInst? classInst, bool showSell, bool showReroll, bool showUpgrade, bool showBuyButton, Action? onBuyCallback) =>
        PopupRequests.Enqueue(new UIGearDetailsRequest { gear = gear, classInst = classInst, showSell = showSell, showReroll = showReroll, showUpgrade = showUpgrade, showBuy = showBuyButton, buyCallback = onBuyCallback });

    /// <summary>A piece that nobody owns yet.</summary>
    public static void ShowGearDefDetailsPopup(int gearDefId)
    {
        if (DefManager.GetGearDef(gearDefId) is { } def)
            ShowGearDetailsPopup(DefManager.GenerateGearInstance(def, Rarity.Basic, def.requiredLevel), PlayerManager.CurrentClassInst, false, false, false, false, null);
    }

    /// <param name="buyCallback">With it there is a button to buy, at that cost.</param>
    public static void ShowItemDetailsPopup(CharacterClassInst? characterClass, ItemInst item, bool showSell, bool showUse, CmpInventoryItem? inventoryItem = null,
        Action? buyCallback = null, string cost = "", CurrencyType currencyType = CurrencyType.None, string quantity = "") =>
        PopupRequests.Enqueue(new UIItemDetailsRequest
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
        });

    /// <summary>With as many as the player has.</summary>
    public static void ShowItemDefDetailsPopup(int itemDefId, Action? buyCallback = null, string cost = "", CurrencyType currencyType = CurrencyType.None, string quantity = "")
    {
        var item = new ItemInst { itemDefId = itemDefId, count = PlayerManager.GetItemInstance(itemDefId)?.count ?? 0 };
        item.Initialize();
        ShowItemDetailsPopup(PlayerManager.CurrentClassInst, item, false, false, null, buyCallback, cost, currencyType, quantity);
    }

    public static void ShowChestDetailsPopup(ChestInst chest, bool showOpenButtons, Action? buyCallback = null, string cost = "", CurrencyType currencyType = CurrencyType.None) =>
        PopupRequests.Enqueue(new UIChestDetailsRequest { chest = chest, showButtons = showOpenButtons, buyCallback = buyCallback, buyCost = cost, costType = currencyType });

    /// <param name="classDefId">-1 is the class that the player plays.</param>
    public static void ShowChestDefDetailsPopup(int chestDefId, int level, int area, Action? buyCallback = null, string cost = "", CurrencyType currencyType = CurrencyType.None, int classDefId = -1)
    {
        var chest = new ChestInst { defId = chestDefId, level = level, areaId = area, classDefId = classDefId == -1 ? (int)PlayerManager.CurrentCharacterClass : classDefId };
        chest.Initialize();
        ShowChestDetailsPopup(chest, false, buyCallback, cost, currencyType);
    }

    public static void ShowRecycleGearPopup(GearInstance gear, Action? refreshCallback) => PopupRequests.Enqueue(new UIRecycleGearRequest { gear = gear, refreshCallback = refreshCallback });

    public static void ShowToolDetailsPopup(ToolInst toolInst, CmpInventoryItem? cmpInventory = null) => PopupRequests.Enqueue(new UIShowToolDetailsRequest { toolInst = toolInst, cmpInventory = cmpInventory, cards = cmpInventory?.Neighbours ?? [] });

    public static void ShowEquipSlotPopup(IInventoryItem itemToEquip, EquipSlotType equipSlotType, Action? onEquip) =>
        PopupRequests.Enqueue(new UIShowEquipSlotPopup { itemToEquip = itemToEquip, equipSlotType = equipSlotType, onEquip = onEquip });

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

    public static void ShowBonusFoundPopup(RewardData rewardData, Action? bonusPopupClosedCallback, Action? itemTransferShowCallback, Action? onRewardSequenceFinish, UIOrvAnimClip? chestOpenClip, bool showLevelUpEffect) =>
        PopupRequests.Enqueue(new UIBonusCollectedRequest
        {
            rewardData = rewardData,
            bonusPopupClosedCallback = bonusPopupClosedCallback,
            itemTransferShowCallback = itemTransferShowCallback,
            onRewardSequenceFinish = onRewardSequenceFinish,
            chestOpenClip = chestOpenClip,
            showLevelUpEffect = showLevelUpEffect,
        });

    public static void ShowRelicRevealedPopup(RelicOpportunity ro) => PopupRequests.Enqueue(new PopupReveal_V3.Content { reward = DefManager.GetRelicDef(ro.relicId) });
}
