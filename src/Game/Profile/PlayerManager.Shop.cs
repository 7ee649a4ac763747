namespace Emberway;

/// <summary>Things that the shop sells for gems or gives away. Each is paid, granted and saved in one step; views show it afterwards.</summary>
public static partial class PlayerManager
{
    /// <summary>Returns false when the player hasn't enough gems.</summary>
    static bool BuyForGems(int cost, Action give)
    {
        if (!TryPay(CurrencyType.Gem, cost))
            return false;
        SaveAsOne(give);
        return true;
    }

    /// <summary>The gold may exceed the purse's capacity, because it has been paid for.</summary>
    public static bool BuyGold(IAPShopGoldItemDef offer) => BuyForGems(offer.gemCost, () =>
        {
            OrvMetrics.tapsAndSinks.gemSinkGoldConversion.Add(offer.gemCost);
            OrvMetrics.tapsAndSinks.goldTapGoldConversion.Add(offer.TodaysAmount);
            ModifyGold(offer.TodaysAmount, true);
        });

    public static bool BuyEnergy(IAPShopEnergyItemDef offer) => BuyForGems(offer.gemCost, () =>
        {
            OrvMetrics.tapsAndSinks.gemSinkEnergyBundle.Add(offer.gemCost);
            OrvMetrics.tapsAndSinks.energyTapBundle.Add(offer.TodaysAmount);
            ModifyEnergy(offer.TodaysAmount, true);
        });

    public static bool BuyEventCurrency(IAPShopEventCurrencyDef offer) =>
        SpecialEvent.Instance is not null
        && BuyForGems(offer.gemCost, () =>
            Game.GivePlayerRewards(
                new RewardDef { rewardType = RewardType.SpecialEventCurrency, amount = offer.TodaysAmount },
                allowGoldOverCap: true,
                showNewThingPopup: true,
                addToSpecialEventCurrencyProgress: false
            )
        );

    /// <summary>
    /// Creates new free items when there are none or they have expired, but not while the player is watching an advert for one of them. Returns true
    /// when new ones were created.
    /// </summary>
    public static bool RenewFreeItems()
    {
        if (Data.freeItems is { } items && (!items.IsOver || CmpFreeItem.watchingAd) || DefManager.iapShopData.freeItems.possibleRewards.Count == 0)
            return false;
        Data.freeItems = FreeItemsInst.GenerateNew();
        Game.regeneratedFreeItemsShowNotif = true;
        SavePlayerData(toCloud: false);
        return true;
    }

    /// <summary>The reward as it is shown and granted: amounts of gold grow with the player's level.</summary>
    public static RewardDef AtPlayersLevel(RewardDef reward)
    {
        var given = reward.Clone();
        if (given.rewardType == RewardType.Gold)
            given.amount = Game.GetRewardGoldValue(given.amount, PlayerLevel);
        return given;
    }

    /// <summary>Takes a free item. The first one starts the countdown to the next set.</summary>
    /// <returns>The granted reward; null when the item can't be taken yet.</returns>
    public static RewardDef? TakeFreeItem(int index)
    {
        if (Data.freeItems is not { } items || !items.CanCollect(index))
            return null;
        var given = AtPlayersLevel(items.opportunities[index]);
        SaveAsOne(() =>
        {
            if (index == 0)
                items.generatedTimestamp = ServerManager.CurrentUnixTime;
            items.Collect(index);
            Game.GivePlayerRewards(given, allowGoldOverCap: true, showNewThingPopup: true, addToSpecialEventCurrencyProgress: false);
            if (given.rewardType == RewardType.Gold)
                OrvMetrics.tapsAndSinks.goldTapAdPanel.Add(given.amount);
            if (given.rewardType == RewardType.Energy)
                OrvMetrics.tapsAndSinks.energyTapAdPanel.Add(given.amount);
        });
        return given;
    }

    /// <summary>Grants the reward for an advert that was watched to its end.</summary>
    public static bool TakeAdReward(IAPShopAdWatchDef offer)
    {
        if (AdWatchesLeft < 1)
            return false;
        SaveAsOne(() =>
        {
            ModifyAdWatches(-1, false);
            Game.GivePlayerRewards(offer.rewardDef, allowGoldOverCap: true, showNewThingPopup: true, addToSpecialEventCurrencyProgress: false);
        });
        return true;
    }

    /// <summary>Grants the reward for following a page, once for each platform.</summary>
    public static bool Follow(SocialMediaPlatform platform, RewardDef thanks)
    {
        if (HasFollowed(platform))
            return false;
        socialMediaData = [.. socialMediaData, new SocialMediaData { platform = platform, followed = true }];
        if (thanks.rewardType == RewardType.Gems)
            OrvMetrics.tapsAndSinks.gemTapSocial.Add(thanks.amount);
        Game.GivePlayerRewards(thanks, allowGoldOverCap: true, showNewThingPopup: true, addToSpecialEventCurrencyProgress: false);
        return true;
    }
}
