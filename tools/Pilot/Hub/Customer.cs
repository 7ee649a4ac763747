namespace Emberway.Pilot;

/// <summary>Trades with merchants and the trader, wherever the hero meets them: buys a little of what is needed, and sells surplus things.</summary>
public sealed class Customer(Session session)
{
    /// <summary>The number of potions or bombs of each kind that the player keeps.</summary>
    const int Enough = 2;

    /// <summary>The scripted customer never turns to the next page.</summary>
    const int FirstPage = 10;

    readonly Walker walker = new(session);

    static ScreenShop Shop => ScreenShop.instance!;

    /// <summary>Trades in an open shop, and leaves it at the end.</summary>
    public void Trade()
    {
        if (!Settled())
            return;
        walker.Tap("Buy");
        if (Shop.Shown.Take(FirstPage).FirstOrDefault(IsWanted) is { } wanted)
            Deal(wanted, PlayerManager.Gold - wanted.GetMerchantBuyCost());
        walker.Tap("Sell");
        if (
            Shop.Shown.Take(FirstPage).FirstOrDefault(IsSpare) is { } spare
            && spare.GetMerchantSellCost() <= ScreenShop.content!.merchantResponse!.merchantData.merchantGold
            && !PlayerManager.AddingAmountWillExceedWallet(spare.GetMerchantSellCost())
        )
            Deal(spare, PlayerManager.Gold + spare.GetMerchantSellCost());
        walker.Tap("Exit");
        session.Expect("A way out of the shop", () => !UI.IsScreenActive(UISubType.ScreenShop) && !CmpTransition.IsActive);
    }

    /// <summary>Trades with the trader on the carpet.</summary>
    public void Barter()
    {
        if (!Settled())
            return;
        if (PlayerManager.ruzadoData is { } offers && offers.trades.Any(CanTrade) && Eyes.Button("TradeButton") is { } trade)
        {
            walker.Tap(trade);
            walker.ReadUntil("The trader's carpet", () => Eyes.View is SubScreenRuzado);
        }
        walker.Tap("Close");
    }

    static bool CanTrade(RuzadoTradeInst trade) =>
        trade.remaining > 0
        && DefManager.ruzadoDefFile.GetTradeDef(trade.defId) is { cost: 0, sortOrder: 0 } def
        && PlayerManager.HasItemCount(def.itemId, def.itemCount);

    /// <summary>Waits until all greetings are over.</summary>
    bool Settled() => session.Until(() => Eyes.IsCalm, 5) && !UI.IsShowingPopup();

    static bool IsWanted(IInventoryItem thing) =>
        thing is ItemInst { Def: { type: ItemType.Battle } def }
        && !thing.CostsGemsForMerchant()
        && Steward.CanSpare(thing.GetMerchantBuyCost())
        && !PlayerManager.HasItemCount(def.id, Enough);

    static bool IsSpare(IInventoryItem thing) =>
        thing is GearInstance { rarity: Rarity.Basic } gear && !PlayerManager.IsGearCurrentlyEquipped(gear) && !PlayerManager.IsLastWeapon(gear)
        || thing is ItemInst { Def.subtype: ItemSubtype.Fish };

    void Deal(IInventoryItem thing, int gold)
    {
        walker.Tap(Shop.SlotOf(thing)!.gameObject);
        walker.Tap("BuySell");
        // The goods may have moved before the tap, and equipped gear is never sold because of that. An offer may have expired, which the shop only tells.
        if (session.Until(() => PlayerManager.Gold == gold || Eyes.IsCalm && Eyes.View is PopupConfirm, 10) && PlayerManager.Gold != gold)
        {
            walker.Tap(Eyes.Button("No") is null ? "Ok" : "No");
            session.Expect("The shop again", () => Eyes.IsCalm && Eyes.View is ScreenShop);
            return;
        }
        session.Expect($"{gold} gold after a deal", () => PlayerManager.Gold == gold);
        walker.ReadUntil("The shop again", () => Eyes.IsCalm && Eyes.View is ScreenShop && Eyes.Button("Exit") is not null);
    }
}
