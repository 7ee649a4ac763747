/*
 * Moves goods and money between the player and a merchant's stock. Buy and Sell look up the shop
 * and its stock, then give Deal a handler for the item type, which runs inside
 * PlayerManager.SaveAsOne. A handler tests everything else before it moves money through TryPay or
 * TryEarn, so a refusal leaves both sides as they were. After that it changes the goods and
 * answers through Shown; null stands for a refusal and becomes an empty response. The merchant's
 * gold links both directions, since gold spent here can be earned back by selling.
 */
namespace Emberway;

/// <summary>Buying from merchants and selling to them.</summary>
public sealed partial class LocalGateway
{
    static SyncMerchantResponse Buy(BuyMerchantRequest request)
    {
        // A count below 1 has to stop here: a negative one would pass the stock and quantity tests
        // in BuyItem and make the price negative.
        if (request.count < 1 || DefManager.GetMerchDef(request.merchantId) is not { } shop)
            return new();
        var stock = LastStockOf(shop) ?? StockOf(shop);
        return Deal(() =>
            request.itemType switch
            {
                MerchantItemType.Gear => BuyGear(stock, request.itemId),
                MerchantItemType.Item => BuyItem(stock, request.itemId, request.count),
                MerchantItemType.KeyItem => BuyKeyItem(stock, request.itemId),
                _ => null,
            }
        );
    }

    static SyncMerchantResponse? BuyGear(MerchantStock stock, long id)
    {
        if (
            Array.Find(stock.goods.gearInstances, gear => gear.id == id) is not { } offer
            || PlayerManager.GetGearById(offer.gearDefId) is not null
            || !PlayerManager.HasEnoughRoomForNewGear(1)
            || !TryPay(stock, offer.currencyType, offer.cost)
        )
            return null;
        // The player gets a new instance with the offer's definition, rarity, level and roll, but
        // the offer's id is not copied.
        var bought = new GearInstance
        {
            gearDefId = offer.gearDefId,
            rarity = offer.rarity,
            level = offer.level,
            randomRoll = offer.randomRoll,
            createdAtUnixTime = ServerManager.CurrentUnixTime,
        };
        PlayerManager.AddGearInstance(bought);
        stock.goods.gearInstances = [.. stock.goods.gearInstances.Where(gear => gear != offer)];
        return Shown(stock, gear: bought);
    }

    static SyncMerchantResponse? BuyItem(MerchantStock stock, long defId, int count)
    {
        // The cost is widened to long before it is multiplied: 50,000 pieces at 50,000 come to
        // 2,500,000,000, more than an int can hold. With 95 held and a maximum of 100, 5 more are
        // accepted and 6 are refused.
        if (
            Array.Find(stock.goods.itemInstances, item => item.itemDefId == defId) is not { Def: { } def } offer
            || count > offer.count
            || (PlayerManager.GetItemInstance(def.id)?.count ?? 0) + count > def.maxQuantity
            || !TryPay(stock, def.currencyType, (long)def.cost * count)
        )
            return null;
        // Buying 3 of 3 leaves 0, and the filter below then takes the entry out of the stock.
        offer.count -= count;
        stock.goods.itemInstances = [.. stock.goods.itemInstances.Where(item => item.count > 0)];
        PlayerManager.AddItems(new ItemInst { itemDefId = def.id, count = count }, setNewFlag: false, tryToEquip: true, refreshEquipCount: true);
        return Shown(stock, item: new ItemInst { itemDefId = def.id, count = count });
    }

    static SyncMerchantResponse? BuyKeyItem(MerchantStock stock, long id)
    {
        // A key item the player already has is refused before any payment. Its definition has a
        // gem flag in place of a currency type, so the currency is chosen here.
        if (
            Array.Find(stock.goods.keyItemInstances, keyItem => keyItem.keyItemId == id) is not { Def: { } def } offer
            || PlayerManager.keyItems.HasKeyItem(def.id)
            || !TryPay(stock, def.costsGems ? CurrencyType.Gem : CurrencyType.Gold, def.cost)
        )
            return null;
        stock.goods.keyItemInstances = [.. stock.goods.keyItemInstances.Where(keyItem => keyItem != offer)];
        var bought = new KeyItemInst { keyItemId = def.id, isNew = true };
        PlayerManager.keyItems.AddKeyItem(bought);
        return Shown(stock, keyItem: bought);
    }

    /// <summary>Sells to a merchant, who only buys goods of the shop's own kind and pays as long as there is money left.</summary>
    static SyncMerchantResponse Sell(SellMerchantRequest request)
    {
        if (request.count < 1 || DefManager.GetMerchDef(request.merchantId) is not { } shop)
            return new();
        var stock = LastStockOf(shop) ?? StockOf(shop);
        // When the shop doesn't buy this kind of goods, the guard fails and the request falls
        // through to the last arm, which refuses it.
        return Deal(() =>
            request.itemType switch
            {
                MerchantItemType.Gear when shop.buysGear => SellGear(stock, shop, request.itemId),
                MerchantItemType.Item when shop.buysItems => SellItems(stock, shop, request.itemId, request.count),
                _ => null,
            }
        );
    }

    /// <summary>Carries out a trade and saves the payment and the goods together.</summary>
    static SyncMerchantResponse Deal(Func<SyncMerchantResponse?> deal)
    {
        SyncMerchantResponse? reply = null;
        // The reply is read right after this call, so the action must have run by the time
        // SaveAsOne returns.
        PlayerManager.SaveAsOne(() => reply = deal());
        return reply ?? new();
    }

    static SyncMerchantResponse? SellGear(MerchantStock stock, MerchantShopDef shop, long id)
    {
        // TryEarn stays last because it moves the gold; a piece that fails the filter or is the
        // last weapon must be turned away before that.
        if (
            PlayerManager.GetAllGear().Find(gear => gear.id == id) is not { } sold
            || !GearFilter.PassFilter(sold, shop.gearFilter)
            || PlayerManager.IsLastWeapon(sold)
            || !TryEarn(stock, sold.GetGoldSellCost())
        )
            return null;
        PlayerManager.GiveUpGear(sold, "SideIdle");
        return Shown(stock, gear: sold);
    }

    static SyncMerchantResponse? SellItems(MerchantStock stock, MerchantShopDef shop, long defId, int count)
    {
        if (
            PlayerManager.GetItemInstance((int)defId) is not { Def: { type: not ItemType.Quest } def } owned
            || owned.count < count
            || !ItemFilter.PassFilter(def, shop.itemFilter)
            || !TryEarn(stock, (long)owned.GetMerchantSellCost() * count)
        )
            return null;
        // With 10 owned and 4 sold this holds 6. It serves as the new count and as the answer, so
        // a sale reports what remains, while BuyItem reports what was bought.
        var left = new ItemInst { itemDefId = def.id, count = owned.count - count };
        PlayerManager.SetItemCountFromSoldInstance(left);
        return Shown(stock, item: left);
    }

    /// <summary>The merchant can spend the player's gold on the player's goods.</summary>
    static bool TryPay(MerchantStock stock, CurrencyType currency, long price)
    {
        if (!PlayerManager.TryPay(currency, price))
            return false;
        // Gems don't reach the merchant's purse. After 50 gold is paid to a merchant who has 200,
        // TryEarn can draw on 250.
        if (currency == CurrencyType.Gold)
            stock.goods.merchantGold += (int)price;
        return true;
    }

    static bool TryEarn(MerchantStock stock, long price)
    {
        // A price equal to the merchant's gold is accepted: 100 against 100 leaves 0. A price of
        // 101 is refused as a whole, without a partial payment.
        if (price > stock.goods.merchantGold)
            return false;
        stock.goods.merchantGold -= (int)price;
        PlayerManager.ModifyGold((int)price, false);
        return true;
    }
}
