/*
 * Shows nine offers as shop cards in a grid of three columns. Fill builds the offers in code
 * instead of reading them from the catalogue, so each state is there whatever the catalogue holds,
 * and then gives each to a card in order. Sale supplies the sales data for the discounted ones.
 */
namespace Emberway;

/// <summary>
/// The shop's cards in their rarer states: on sale, sold out, free, legendary, and types that the shipped catalogue doesn't contain.
/// </summary>
public sealed class ShopExhibit : WidgetExhibit
{
    protected override string Name => "shop";

    /// <summary>
    /// Makes a sale of 30 whose time span is wide enough to be running on any ordinary day. The
    /// argument sets isAmountBonus: true for the gold and the item, false for the blessing.
    /// </summary>
    static SalesDef Sale(bool more) =>
        new()
        {
            sales =
            [
                new()
                {
                    isAmountBonus = more,
                    saleAmount = 30,
                    timeSpans = new() { timeSpans = [new() { startTime = "1/1/2020", endTime = "1/1/2090" }] },
                },
            ],
        };

    protected override void Fill()
    {
        PlayerManager.ModifyGems(500);
        // Kept in a variable because it is used twice: its icon serves the gold on sale, and it is
        // itself the last offer, without a sale.
        var gold = new IAPShopGoldItemDef
        {
            id = 1,
            gemCost = 20,
            goldAmount = 18000,
            iconImage = "IAP/iap_goldbundle_2",
        };
        // The order decides the place in the grid. The gold on sale comes first and the plain gold
        // last, and the free chests differ only in their second argument, 1 and 0.
        IIAPShopItem[] offers =
        [
            new IAPShopGoldItemDef
            {
                gemCost = 20,
                goldAmount = 1000,
                iconImage = gold.iconImage,
                salesDef = Sale(true),
            },
            new IAPShopBlessingDef
            {
                gemCost = 10,
                blessingDefId = 3,
                salesDef = Sale(false),
            },
            new IAPShopItemInst
            {
                itemDefId = 8,
                currentAmount = 2,
                maxStackAmount = 3,
                stackQuantity = 3,
                salesDef = Sale(true),
            },
            new IAPShopGearInst
            {
                gearDefId = 5,
                rarity = Rarity.Legendary,
                level = 14,
                currencyType = CurrencyType.Gem,
                cost = 43,
                currentAmount = 1,
            },
            IAPShopChestInst.Free(5, 1),
            IAPShopChestInst.Free(5, 0),
            new IAPShopFacebookDef
            {
                rewardDef = new() { rewardType = RewardType.Gems, amount = 10 },
            },
            new IAPShopTwitterDef
            {
                rewardDef = new() { rewardType = RewardType.Gems, amount = 10 },
            },
            gold,
        ];
        foreach (var (i, offer) in offers.Index())
        {
            // The fifth offer, i = 4, stands at x = 84 and y = 155; the ninth fills the last place
            // of the third row, so a tenth would start a fourth row at y = 349.
            var card = Put(CmpIAPShopItem.Spawn(Board), 30 + 54 * (i % 3), 58 + 97 * (i / 3));
            card.SetContent(offer);
        }
    }
}
