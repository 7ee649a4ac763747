/*
 * Answers the developer tools, which give things to the player, sell from the developers' shop or
 * reset the account. AnswerDeveloper chooses the handler by the request's type, or by its function
 * text for a DEBUG_BasicRequest, and saves once afterwards, so the handlers don't save themselves.
 * For a purchase, Sell finds the offer and passes its reply to SellItem, SellGear or SellTool,
 * which fill it in and return its success. These make their own checks before TryPay, because
 * nothing here pays money back.
 */
namespace Emberway;

/// <summary>Requests of the developer tools.</summary>
public sealed partial class LocalGateway
{
    const int LuresOfAKind = 10;

    /// <summary>Returns null for normal players, as for an unknown request.</summary>
    static BaseServerResponse? AnswerDeveloper(BaseServerRequest request)
    {
        if (!ScreenDebug.IsDeveloper)
            return null;
        // Null means that the request is unknown here. A handler that refuses a request still
        // returns a response, so that the two cases can be told apart.
        BaseServerResponse? reply = request switch
        {
            DEBUG_GiveItemRequest item => Give(item),
            DEBUG_GiveGearRequest gear => Give(gear),
            DEBUG_GiveAllGearRequest => GiveAllGear(),
            PurchaseStoreItemRequest purchase => Sell(purchase),
            DEBUG_UnlockVellTownRequest town => Populate(town),
            DEBUG_ResetAccountRequest => ResetAccount(),
            DEBUG_BasicRequest { function: "DebugService.GiveAllKeyItems" } => GiveKeyItems(_ => true),
            DEBUG_BasicRequest { function: "DebugService.GiveAllPlayerPerks" } => GivePerks(),
            DEBUG_BasicRequest { function: "DebugService.BecomeAnAngler" } => EquipAngler(),
            _ => null,
        };
        // Runs for refused requests as well, since they have a response too.
        if (reply is not null)
            PlayerManager.SavePlayerData(toCloud: false);
        return reply;
    }

    /// <summary>Sells an item of the developers' shop. Key items aren't sold here, because the shop gives them away.</summary>
    static PurchaseStoreItemResponse Sell(PurchaseStoreItemRequest request)
    {
        var reply = new PurchaseStoreItemResponse();
        // Without a matching offer that can be purchased, success keeps its default and only the
        // balances are filled in.
        if (DefManager.GetAllStoreItems().Find(item => item.id == request.storeItemId) is { } item && item.CanPurchase())
            reply.success = item.type switch
            {
                StoreItemType.Item => SellItem(item, reply),
                StoreItemType.RandomGearOfRarity => SellGear(item, reply),
                StoreItemType.Tool => SellTool(item, reply),
                _ => false,
            };
        (reply.gold, reply.gems) = (PlayerManager.Gold, PlayerManager.Gems);
        return reply;
    }

    static bool SellItem(StoreItemDef item, PurchaseStoreItemResponse reply)
    {
        // Room is checked first, so a full inventory costs nothing.
        if (!PlayerManager.HasRoomForItems(DefManager.GetItemDef(item.typeDefId)!, 1) || !PlayerManager.TryPay(item.Currency, item.Cost))
            return false;
        (reply.isItem, reply.itemInst) = (true, new ItemInst { itemDefId = item.typeDefId, count = 1 });
        // The inventory gets a clone, and the response keeps its own instance with a count of 1.
        PlayerManager.AddItems(reply.itemInst.CloneIt(), setNewFlag: true, tryToEquip: true, refreshEquipCount: false);
        return true;
    }

    static bool SellGear(StoreItemDef item, PurchaseStoreItemResponse reply)
    {
        // Set before any check, so a refused sale is also marked as one of gear.
        reply.isGear = true;
        if (LootFinder.FindGear((Rarity)item.typeDefId) is not { } gear)
        {
            (reply.isGearError, reply.gearError) = (true, Missing((Rarity)item.typeDefId));
            // Finding no gear counts as a success with isGearError set. Nothing has been paid at
            // this point.
            return true;
        }
        // For this kind of offer, typeDefId holds a rarity and not the id of a definition. The
        // gear has been drawn already, but it is dropped if there is no room or not enough money.
        if (!PlayerManager.HasEnoughRoomForNewGear(1) || !PlayerManager.TryPay(item.Currency, item.Cost))
            return false;
        gear.DO_NOT_USE_isNew = true;
        PlayerManager.AddGearInstance(reply.gearInst = gear);
        return true;
    }

    static bool SellTool(StoreItemDef item, PurchaseStoreItemResponse reply)
    {
        // The tool is made before the payment, so an unknown id costs nothing. If the payment
        // fails, the new tool is simply discarded.
        if (DefManager.GetToolDef(item.typeDefId)?.MakeNew() is not { } tool || !PlayerManager.TryPay(item.Currency, item.Cost))
            return false;
        PlayerManager.AddToolInstance(tool, tryToEquip: false);
        (reply.isTool, reply.toolInst) = (true, tool);
        return true;
    }

    static DEBUG_GiveItemResponse Give(DEBUG_GiveItemRequest request)
    {
        // A count of 0 is allowed: nothing is added, and the response shows what the player has of
        // the item, or null if there is none.
        if (DefManager.GetItemDef(request.itemDefId) is null || request.count < 0)
            return new();
        if (request.count > 0)
            PlayerManager.AddItems(
                new ItemInst { itemDefId = request.itemDefId, count = request.count },
                setNewFlag: true,
                tryToEquip: false,
                refreshEquipCount: false
            );
        return new() { success = true, itemInst = PlayerManager.GetItemInstance(request.itemDefId)?.CloneIt() };
    }

    static DEBUG_GiveGearResponse Give(DEBUG_GiveGearRequest request)
    {
        // Rarity arrives as a plain number, so its range is checked before the cast. Levels from 0
        // to MaxLevel are accepted, both ends included.
        if (
            DefManager.GetGearDef(request.gearDefId) is not { } def
            || request.rarity is < (int)Rarity.Basic or > (int)Rarity.Legendary
            || request.level < 0
            || request.level > DefManager.MaxLevel
        )
            return new();
        var gear = DefManager.GenerateGearInstance(def, (Rarity)request.rarity, request.level);
        gear.level = request.level;
        gear.DO_NOT_USE_isNew = true;
        PlayerManager.AddGearInstance(gear);
        // The gear is looked up again by its definition, so the response shows what the inventory
        // holds after the addition, not the local instance.
        return new() { success = true, gearInst = PlayerManager.GetGearById(def.id) };
    }

    static DEBUG_GiveAllGearResponse GiveAllGear()
    {
        // Every definition yields one basic piece at its own required level, whatever the player's
        // level. Room isn't checked.
        foreach (var def in DefManager.GetAllGearDefs())
            PlayerManager.AddGearInstance(DefManager.GenerateGearInstance(def, Rarity.Basic, def.requiredLevel));
        return new() { success = true };
    }

    static DEBUG_ResetAccountResponse ResetAccount()
    {
        // AnswerDeveloper saves after this, so the default data is what gets stored.
        Game.ApplyCloudData(Game.CreateDefaultSaveData());
        return new() { success = true };
    }

    static DEBUG_BasicResponse Populate(DEBUG_UnlockVellTownRequest request)
    {
        PlayerManager.npcStateData.ReloadNPCTracking(request.json);
        PlayerManager.keyItems.TryUnlockInst(0);
        return new() { success = true };
    }

    static DEBUG_BasicResponse GiveKeyItems(Func<KeyItemDef, bool> wanted)
    {
        // The loop runs over the definitions and not over the player's key items, so adding to the
        // latter doesn't disturb it. Owned key items are skipped, so a repeated request adds none
        // of them again.
        foreach (var def in DefManager.keyItemDefs.Values.Where(def => wanted(def) && !PlayerManager.keyItems.HasKeyItem(def.id)))
            PlayerManager.keyItems.AddKeyItem(new KeyItemInst { keyItemId = def.id, isNew = true });
        return new() { success = true };
    }

    static DEBUG_BasicResponse GivePerks()
    {
        foreach (var def in DefManager.GetAllPlayerPerkDefs().Where(def => !PlayerManager.HasPlayerPerk(def.id)))
            PlayerManager.AddPlayerPerkInstance(new PlayerPerkInst { perkDefId = def.id, isNew = true });
        return new() { success = true };
    }

    /// <summary>Gives the player all rods and all kinds of lures.</summary>
    static DEBUG_BasicResponse EquipAngler()
    {
        // Lures are added on each request, ten of each entry, while GiveKeyItems skips the rods
        // that the player already has.
        foreach (var lure in DefManager.fishingDefFile.lures)
            PlayerManager.AddItems(
                new ItemInst { itemDefId = lure.itemDefId, count = LuresOfAKind },
                setNewFlag: true,
                tryToEquip: false,
                refreshEquipCount: false
            );
        return GiveKeyItems(def => def.category == KeyItemCategory.FishingRod);
    }
}
