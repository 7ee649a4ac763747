/*
 * Takes free items and a free chest from the shop, then buys blessings, chests, expansions and
 * ability books as far as the money allows. GoShopping sets the order, and BuyEnergy is a separate
 * entry point for topping up energy. Both pay through Buy, which finds a card, scrolls to it, taps
 * it and waits until gold or gems have changed. Its result tells the caller whether anything was
 * bought.
 */
namespace Emberway.Pilot;

/// <summary>Collects the shop's free offers, and spends money that exceeds the purse or has no other use.</summary>
public sealed class Shopper(Session session)
{
    /// <summary>Gems that are kept for energy.</summary>
    const int Reserve = 20;

    readonly Walker walker = new(session);

    static FreeItemsInst? FreeItems => PlayerManager.FreeItemsInst;

    static InnerScreenShop? Shop => InnerScreenShop.instance;

    /// <summary>
    /// True above three quarters of the maximum, in whole numbers: with a maximum of 1000, 751 gold
    /// is tight and 750 is not.
    /// </summary>
    static bool PurseIsTight => 4 * PlayerManager.Gold > 3 * PlayerManager.GetMaxGoldAmount();

    public void GoShopping()
    {
        // The list is built again after each gift, and the loop ends when it is empty.
        while (FreeItems is { } items && Enumerable.Range(0, FreeItemsInst.TOTAL_OPS).Where(items.CanCollect).ToList() is [var next, ..])
            Take(items, next);
        if (Shop?.IsFreeChestReady() == true)
            Buy(IAPShopSectionType.Chests, offer => offer is IAPShopChestInst { IsFreeSlot: true });
        if (PurseIsTight)
            Buy(IAPShopSectionType.Expansions, offer => offer.GetIAPShopCurrencyType() == CurrencyType.Gold);
        // Passes when there is no such blessing or it has expired, so a running one isn't bought
        // again.
        if (BlessingManager.Get(BlessingDef.XP_BONUS_ID) is not { Expired: false })
            Buy(IAPShopSectionType.Blessings, offer => offer is IAPShopBlessingDef { blessingDefId: BlessingDef.XP_BONUS_ID });
        // Each call buys one item at most, and the earlier calls have the first claim on the gems.
        Buy(IAPShopSectionType.Chests, offer => offer is IAPShopChestInst { IsFreeSlot: false });
        Buy(IAPShopSectionType.Expansions, offer => offer.GetIAPShopCurrencyType() == CurrencyType.Gem);
        if (Buy(IAPShopSectionType.Items, offer => offer is IAPShopItemInst { Def: { subtype: ItemSubtype.AbilityBook } book } && CanRead(book)))
            ReadBook();
    }

    static bool CanRead(ItemDef book) => book.CanUseConsumable(PlayerManager.CurrentClassInst!);

    void ReadBook()
    {
        // The ability's id is read before the book is used, since the check at the end needs it.
        var ability = (int)PlayerManager.GetAllItemInstances().First(item => item.Def?.subtype == ItemSubtype.AbilityBook).Def!.value1;
        walker.OpenPage("CharacterButton");
        walker.Tap("ItemTab");
        walker.Tap(Eyes.All<CmpInventoryItem>().First(card => card.itemInst?.Def?.subtype == ItemSubtype.AbilityBook), "Bg");
        walker.Tap("Use");
        session.Expect("An ability from a book", () => PlayerManager.CurrentClassInst!.GetAbilityInstance(ability) is not null);
    }

    /// <summary>Buys energy instead of waiting in the hub.</summary>
    public void BuyEnergy(int wanted)
    {
        // Energy may use up the gems that other purchases leave alone, hence the reserve of 0. The
        // loop also ends when Buy finds nothing that can be paid.
        while (PlayerManager.Energy < wanted && Buy(IAPShopSectionType.EnergyBundles, _ => true, 0)) { }
    }

    void Take(FreeItemsInst items, int index)
    {
        GoToShop();
        // For a moment after an advert, no other advert can be watched.
        session.Until(() => !OrvADS.AdWatchSpamLock, 2);
        walker.Tap(Eyes.All<CmpFreeItem>()[index], "BgBacking");
        session.Expect($"Free item {index}", () => items.HasCollected(index), 20);
        walker.ReadUntil("The shop after a gift", IsInShop);
    }

    void GoToShop()
    {
        if (!IsInShop())
            walker.OpenTab("ShopTab");
    }

    static bool IsInShop() => Walker.IsAtHome && ScreenGame.selectedInnerScreen == Shop;

    /// <summary>Buys the first matching item that can be paid without touching the reserve.</summary>
    bool Buy(IAPShopSectionType shelf, Func<IIAPShopItem, bool> wanted, int reserve = Reserve)
    {
        // A free chest always passes. An offer for gems must leave the reserve: at a cost of 80
        // and a reserve of 20, it takes 100 gems. Any other currency is compared with the gold,
        // without a reserve.
        bool CanPay(IIAPShopItem offer) =>
            offer is IAPShopChestInst { IsFreeSlot: true }
            || (
                offer.GetIAPShopCurrencyType() == CurrencyType.Gem
                    ? PlayerManager.Gems >= offer.GetIAPShopCost() + reserve
                    : PlayerManager.Gold >= offer.GetIAPShopCost()
            );
        // Null also when the shop or the shelf doesn't exist, which Buy treats like having nothing
        // to buy.
        CmpIAPShopItem? Find() =>
            Shop?.Section(shelf)?.shopItemComponents.Find(card => card.shopItem is { } item && !item.IsIAPShopItemSoldOut() && wanted(item) && CanPay(item));
        if (Find() is null)
            return false;
        GoToShop();
        CmpIAPShopItem? card;
        do
        {
            // The shelves are filled when the shop opens, and new stock may arrive while the player scrolls.
            if ((card = Find()) is null)
                return false;
            // Scrolling is tied to this card still being the one that Find returns. If another has
            // taken its place, the loop starts over with that one.
            walker.Reach(card.BgBacking_OrvButton.Object, () => Find() == card);
        } while (Find() != card);
        // Noted before the tap, because a change in either amount is the sign that the purchase
        // went through.
        var (offer, gold, gems) = (card.shopItem!, PlayerManager.Gold, PlayerManager.Gems);
        walker.Tap(card.BgBacking_OrvButton.Object);
        if (Eyes.View is not ScreenGame && Eyes.Button("BuyButton") is { } buy)
            walker.Tap(buy);
        session.Expect($"{offer.GetIAPShopName()} from the shop", () => (gold, gems) != (PlayerManager.Gold, PlayerManager.Gems));
        walker.ReadUntil("The shop after a purchase", IsInShop);
        return true;
    }
}
