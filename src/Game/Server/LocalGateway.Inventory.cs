/*
 * Changes what the player owns outside a run: buys inventory rows and expansions, sells item
 * stacks, learns from books, deletes gear and switches key items. Each request is checked against
 * the player's current data first, with any payment as the last condition, so a refusal costs
 * nothing. Only a successful request changes and saves the data. Most responses also carry the
 * current balances or status, which lets the caller correct its display after a refusal.
 */
namespace Emberway;

/// <summary>The player's inventory: extending it, and selling, using and deleting its contents.</summary>
public sealed partial class LocalGateway
{
    /// <summary>Sells the next row of the inventory for its own price.</summary>
    static PurchaseGearInventoryRowResponse Buy(PurchaseGearInventoryRowRequest request)
    {
        // Rows are counted from 0, so the number of owned rows is the index of the next one: with
        // 5 rows only index 5 is sold, and repeating that request is refused.
        if (
            request.rowIndex == PlayerManager.NumGearInventoryRows
            && DefManager.GetGearInventoryRowDef(request.rowIndex) is { } row
            && PlayerManager.TryPay(row.currencyType, row.cost)
        )
        {
            PlayerManager.SetGearInventoryRowCount(request.rowIndex + 1);
            PlayerManager.SavePlayerData(toCloud: false);
            return Balances(true);
        }
        return Balances(false);
    }

    static PurchaseGearInventoryRowResponse Balances(bool success) =>
        new()
        {
            success = success,
            numGearRows = PlayerManager.NumGearInventoryRows,
            goldBalance = PlayerManager.Gold,
            gemBalance = PlayerManager.Gems,
        };

    static SellItemResponse Sell(SellItemRequest request)
    {
        // The pattern also fails for a missing stack, a missing definition and a count of 0. Quest
        // items can't be sold.
        var success = PlayerManager.GetItemInstance(request.itemDefId) is { Def.type: not ItemType.Quest, count: > 0 };
        if (success)
        {
            var stack = PlayerManager.GetItemInstance(request.itemDefId)!;
            // The whole stack is sold. The product is a long, because 50000 times 50000 is
            // 2500000000 and exceeds an int; the player then gets 2147483647.
            PlayerManager.ModifyGold((int)Math.Min((long)stack.GetMerchantSellCost() * stack.count, int.MaxValue), true);
            PlayerManager.DeleteItem(stack);
            PlayerManager.SavePlayerData(toCloud: false);
        }
        return new() { success = success, newGoldBalance = PlayerManager.Gold };
    }

    /// <summary>Uses a book, which teaches an ability. Other items can't be used outside a run.</summary>
    static UseConsumableResponse Use(UseConsumableRequest request)
    {
        // The book's value1 holds the id of the ability it teaches. An ability that the class
        // already has is refused here, before the book is used up.
        if (
            PlayerManager.CurrentClassInst is not { } reader
            || PlayerManager.GetItemInstance(request.itemDefId) is not { Def: { type: ItemType.Consumable, subtype: ItemSubtype.AbilityBook } def } book
            || !def.CanUseConsumable(reader)
            || DefManager.GetAbilityDef((int)def.value1) is not { } ability
            || reader.GetAbilityInstance(ability.id) is not null
        )
            return new();
        var learnt = reader.Learn(ability.id, true);
        PlayerManager.UseConsumable(book);
        PlayerManager.SavePlayerData(toCloud: false);
        return new()
        {
            success = true,
            hasAbility = true,
            abilityInst = learnt,
        };
    }

    /// <summary>Deletes a piece of gear, except the last weapon.</summary>
    static DeleteGearResponse Delete(DeleteGearRequest request)
    {
        // The definition finds the piece, and its own id must match as well, so a request for a
        // piece that has since been replaced by another of the same kind deletes nothing.
        if (PlayerManager.GetGearById(request.gearDefId) is not { } gear || gear.id != request.gearId || PlayerManager.IsLastWeapon(gear))
            return new();
        PlayerManager.GiveUpGear(gear, null);
        PlayerManager.SavePlayerData(toCloud: false);
        return new() { success = true };
    }

    static SwitchKeyItemStatusResponse Switch(SwitchKeyItemStatusRequest request)
    {
        var inst = PlayerManager.keyItems.GetInst(request.keyItemId);
        // "0 or 1" is a single pattern for newStatus, so another status is refused even if the key
        // item can be switched.
        var success = inst is { Def.canToggle: true } && request.newStatus is 0 or 1;
        if (success)
        {
            inst!.status = request.newStatus;
            PlayerManager.SavePlayerData(toCloud: false);
        }
        // After a refusal this returns the unchanged status, or 0 if the player doesn't have the
        // key item.
        return new()
        {
            success = success,
            keyItemId = request.keyItemId,
            newStatus = inst?.status ?? 0,
        };
    }

    /// <summary>Sells only the next expansion in the shop, at its current price.</summary>
    static PurchaseIAPKeyItemResponse Buy(PurchaseIAPKeyItemRequest request)
    {
        // Any type other than WalletExpansion is looked up among the inventory expansions.
        var offers = request.iapType == IAPShopKeyItemType.WalletExpansion ? DefManager.iapShopData.goldExpansionDefs : DefManager.iapShopData.invExpansionDefs;
        // An expansion is sold only if the player lacks it and has the one before it in its
        // category, so they are bought in order and once each. The key item is created only after
        // TryPay has succeeded, so null stands for every kind of refusal.
        var bought =
            Array.Find(offers, offer => offer.id == request.iapId && offer.enabled) is { } wanted
            && DefManager.GetKeyItemDef(wanted.keyItemId) is { } def
            && !PlayerManager.keyItems.HasKeyItem(def.id)
            && PlayerManager.keyItems.HasPreviousInCategory(def)
            && PlayerManager.TryPay(wanted.currencyType, wanted.GetIAPShopCost())
                ? new KeyItemInst { keyItemId = def.id, isNew = true }
                : null;
        if (bought is not null)
        {
            PlayerManager.keyItems.AddKeyItem(bought);
            PlayerManager.SavePlayerData(toCloud: false);
        }
        return new()
        {
            success = bought is not null,
            newKeyItemInst = bought,
            newGoldBalance = PlayerManager.Gold,
            newGemBalance = PlayerManager.Gems,
        };
    }
}
