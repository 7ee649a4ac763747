namespace Emberway.Tests.Content.Rules;

/// <summary>
/// Calculates the lowest price of each thing in gold and in gems, over all ways to buy it. Nobody may pay more for it, because players could repeat
/// such deals to make money without end.
/// </summary>
public sealed class TradeMakesNoMoney : Rule
{
    const double Never = double.PositiveInfinity;

    sealed record Deal(string Place, Dictionary<string, double> Given, string Got, double Amount);

    public override IEnumerable<string> Broken(WholeContent content)
    {
        var deals = Deals().ToList();
        foreach (var currency in (string[])["Gold", "Gem"])
        {
            var price = new Dictionary<string, double> { [currency] = 1 };
            // A chain of deals can't be longer than the number of deals.
            for (var i = 0; i < deals.Count; i++)
            {
                var cheaper = deals.Find(deal => Cost(deal, price) / deal.Amount < price.GetValueOrDefault(deal.Got, Never) * 0.999999);
                if (cheaper is null)
                    break;
                if (cheaper.Got == currency)
                {
                    yield return $"{cheaper.Place} gives {cheaper.Amount} {currency} for what costs {Cost(cheaper, price):0.#}";
                    break;
                }
                price[cheaper.Got] = Cost(cheaper, price) / cheaper.Amount;
            }
        }
    }

    static double Cost(Deal deal, Dictionary<string, double> price) => deal.Given.Sum(part => part.Value * price.GetValueOrDefault(part.Key, Never));

    static IEnumerable<Deal> Deals()
    {
        foreach (var item in DefManager.itemDefDataFile.itemDefs)
        {
            var stack = new ItemInst { itemDefId = item.id, count = 1 };
            if (item.type == ItemType.Battle || DefManager.merchantDefFile.defs.Any(shop => Array.Exists(shop.itemIdChances, chance => chance.id == item.id)))
                yield return new($"Item {item.id}", new() { [$"{item.currencyType}"] = item.cost }, $"Item{item.id}", 1);
            yield return new($"Selling item {item.id}", new() { [$"Item{item.id}"] = 1 }, "Gold", stack.GetMerchantSellCost());
        }
        foreach (var trade in DefManager.ruzadoDefFile.tradeDefs)
        {
            var given = new Dictionary<string, double> { [$"Item{trade.itemId}"] = trade.itemCount, [$"{trade.currencyType}"] = trade.cost };
            var got = trade.reward.rewardType switch
            {
                RewardType.Gold => "Gold",
                RewardType.Gems => "Gem",
                _ => $"{trade.reward.rewardType}{trade.reward.defId}",
            };
            yield return new($"Trade {trade.id}", given, got, trade.reward.amount);
        }
        foreach (var bundle in DefManager.iapShopData.goldItems)
            yield return new($"Gold bundle {bundle.id}", new() { ["Gem"] = bundle.gemCost }, "Gold", bundle.goldAmount);
        foreach (var gear in DefManager.GetAllGearDefs().Where(def => def.enabled))
        {
            foreach (var choice in DefManager.merchantDefFile.defs.SelectMany(shop => shop.gearChoices))
            {
                var piece = DefManager.GenerateGearInstance(gear, choice.rarity, gear.requiredLevel);
                var name = $"Gear{gear.id}{choice.rarity}";
                foreach (var currency in choice.costs.Select(cost => cost.type))
                {
                    var price = currency == CurrencyType.Gem ? piece.GetMerchantGemBuyCost() : piece.GetMerchantBuyCost();
                    yield return new($"Gear {gear.id}", new() { [$"{currency}"] = price }, name, 1);
                }
                // Merchants ask no more than the hero's page, however rare their piece is.
                yield return new($"Gear {gear.id}", new() { ["Gold"] = gear.goldCost }, name, 1);
                yield return new($"Selling gear {gear.id}", new() { [name] = 1 }, "Gold", piece.GetGoldSellCost());
                if (DefManager.GetGlobalGearValues().GetScrapDefForRarity(choice.rarity) is { } scrap)
                    yield return new($"Scrapping gear {gear.id}", new() { [name] = 1 }, $"Item{scrap.itemDefId}", scrap.maxAmount);
            }
        }
    }
}
