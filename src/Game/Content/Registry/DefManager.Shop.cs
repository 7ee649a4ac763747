/*
 * Answers what the shop sells and at what price from one catalogue object, iapShopData, which must
 * be set before the getters run because they don't check it for null. They read that field anew on
 * each call, so a replaced catalogue counts at once. OverwriteIAPShopData initializes an incoming
 * file, has FaultOf check it, and only then swaps it in and refreshes the shop screen. Wallet and
 * bag offers also depend on the player's key items and on the ranks in keyItemCategories, which
 * NextOffer matches with the catalogue.
 */
namespace Emberway;

/// <summary>The shop's catalogue, which the server may replace while the game runs.</summary>
public static partial class DefManager
{
    /// <summary>
    /// The limit for a single price or amount is itself still accepted: 100,000,000 passes, while
    /// one value of 100,000,001 has the whole catalogue refused.
    /// </summary>
    const int MostOfAnOffer = 100_000_000;

    /// <summary>
    /// Builds a new list on each call, so a caller may sort or shorten it without touching the
    /// catalogue's array.
    /// </summary>
    public static List<IAPShopGoldItemDef> GetIAPShopGoldItems() => [.. iapShopData.goldItems.Where(offer => offer.enabled)];

    public static List<IAPShopEventCurrencyDef> GetIAPShopEventItems() => [.. iapShopData.eventItems.Where(offer => offer.enabled)];

    public static List<IAPShopEnergyItemDef> GetIAPShopEnergyItems() => [.. iapShopData.energyItems.Where(offer => offer.enabled)];

    public static List<IAPShopBlessingDef> GetIAPShopBlessings() => [.. iapShopData.blessings.Where(offer => offer.enabled)];

    /// <summary>
    /// OrderBy is stable, so offers with equal amounts keep their catalogue order.
    /// </summary>
    public static List<IAPShopGoldItemDef> GetEnabledIAPShopGoldBundles() => [.. GetIAPShopGoldItems().OrderBy(offer => offer.goldAmount)];

    public static List<IAPShopEventCurrencyDef> GetEnabledIAPShopEventBundles() => [.. GetIAPShopEventItems().OrderBy(offer => offer.currencyAmount)];

    /// <summary>Empty while there is no page to follow.</summary>
    public static List<IIAPShopItem> GetIAPDailyBonuses() =>
        [
            .. new (IIAPShopItem Bonus, string Url)[]
            {
                (iapShopData.facebookBonus, iapShopData.facebookBonus.url),
                (iapShopData.twitterBonus, iapShopData.twitterBonus.url),
            }
                .Where(offer => offer.Url != "")
                .Select(offer => offer.Bonus),
        ];

    /// <summary>
    /// Gives -1 for a section that the catalogue doesn't list.
    /// </summary>
    public static int GetIAPShopSectionDisplayOrder(IAPShopSectionType sectionType) => iapShopData.sectionDisplayOrder.IndexOf(sectionType);

    public static int GetIAPAdStackSize() => iapShopData.adStackSize;

    /// <summary>Rounds halves to the even neighbour; at least 1.</summary>
    public static int GetGemCostForGoldAmount(long goldAmount) => (int)Math.Clamp(MathF.Round(goldAmount * iapShopData.goldToGemRatio), 1d, int.MaxValue);

    /// <summary>The next wallet and the next bag that the player can buy, the wallet first.</summary>
    public static List<IAPShopKeyItemDef> GetIAPExpansions() => GetIAPExpansions(Best(KeyItemCategory.Wallet), Best(KeyItemCategory.InvExpansion));

    /// <summary>-1 means that the player owns none, so the first one is offered.</summary>
    public static List<IAPShopKeyItemDef> GetIAPExpansions(int bestWallet, int bestExpansion) =>
        [
            .. new[]
            {
                NextOffer(KeyItemCategory.Wallet, bestWallet, iapShopData.goldExpansionDefs),
                NextOffer(KeyItemCategory.InvExpansion, bestExpansion, iapShopData.invExpansionDefs),
            }.OfType<IAPShopKeyItemDef>(),
        ];

    /// <summary>
    /// Replaces the catalogue by one from the server. A catalogue that would leave the shop empty or contains absurd amounts is refused.
    /// </summary>
    public static void OverwriteIAPShopData(IAPShopDataFile? incomingFile)
    {
        if (incomingFile is null)
            return;
        // Runs before the check, so that FaultOf judges the file in the state in which the getters
        // would read it.
        incomingFile.Initialize();
        if (FaultOf(incomingFile) is { } fault)
        {
            Log.Error($"The server's shop catalogue was refused: {fault}");
            return;
        }
        // Assigned before the refresh, so that getters called from there see the new catalogue.
        // Without a shop screen only the data changes.
        iapShopData = incomingFile;
        InnerScreenShop.instance.OrNone()?.RepopulateShop();
    }

    static int Best(KeyItemCategory category) => PlayerManager.keyItems.BestItemInCategory(category)?.keyItemId ?? -1;

    static IAPShopKeyItemDef? NextOffer(KeyItemCategory category, int owned, IAPShopKeyItemDef[] offers)
    {
        var ranks = keyItemCategories.GetValueOrDefault(category) ?? [];
        // With ranks 10, 11, 12: owning 11 finds index 1 and leads to 12; owning 12 points past
        // the end and gives null; -1 is not found, and FindIndex's -1 plus 1 is the first rank.
        var next = ranks.ElementAtOrDefault(ranks.FindIndex(item => item.id == owned) + 1);
        // A next rank without an offer gives null, which GetIAPExpansions drops; no later rank is
        // tried instead.
        return next is null ? null : Array.Find(offers, offer => offer.keyItemId == next.id);
    }

    static string? FaultOf(IAPShopDataFile catalogue)
    {
        // Only gold offers and the section order are required; the other lists may be empty.
        if (catalogue.goldItems.Length == 0 || catalogue.sectionDisplayOrder.Count == 0)
            return "it has no offers";
        if (Amounts(catalogue).Any(amount => amount is < 0 or > MostOfAnOffer))
            return "an offer's amounts are out of range";
        // IsFinite keeps out NaN and the infinities. A ratio of 0 passes, and gold then costs the
        // minimum of 1 gem.
        return float.IsFinite(catalogue.goldToGemRatio) && catalogue.goldToGemRatio >= 0 ? null : "its price of gold is no price";
    }

    /// <summary>All prices and amounts of a catalogue.</summary>
    static IEnumerable<int> Amounts(IAPShopDataFile catalogue) =>
        [
            .. catalogue.goldItems.SelectMany(offer => new[] { offer.gemCost, offer.goldAmount }),
            .. catalogue.eventItems.SelectMany(offer => new[] { offer.gemCost, offer.currencyAmount }),
            .. catalogue.energyItems.SelectMany(offer => new[] { offer.gemCost, offer.energyAmount }),
            .. catalogue.blessings.Select(offer => offer.gemCost),
            .. catalogue.goldExpansionDefs.Concat(catalogue.invExpansionDefs).Select(offer => offer.cost),
            catalogue.randomRelicGemCost,
            catalogue.randomRelicCount,
        ];
}
